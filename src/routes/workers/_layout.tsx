export { WorkersLayout as default } from '@/features/talent/WorkersLayout';
