export { LocalJobsLayout as default } from '@/features/local-jobs/LocalJobsLayout';
