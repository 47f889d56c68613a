export { WorkersLayout as default } from '@/features/employer-shell/WorkersLayout';
