export { WorkerProfileScreen as default } from '@/features/talent/WorkerProfileScreen';
