export { HomeScreen as default } from '@/features/worker-shell/HomeScreen';
