export { JobsLayout as default } from '@/features/jobs/JobsLayout';
