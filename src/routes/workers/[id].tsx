export { WorkerProfileScreen as default } from '@/features/employer-shell/WorkerProfileScreen';
