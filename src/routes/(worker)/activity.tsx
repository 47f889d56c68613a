export { ActivityScreen as default } from '@/features/worker-shell/ActivityScreen';
