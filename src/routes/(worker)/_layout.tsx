export { WorkerLayout as default } from '@/features/worker-shell/WorkerLayout';
