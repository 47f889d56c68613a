export { ProfileScreen as default } from '@/features/worker-shell/ProfileScreen';
