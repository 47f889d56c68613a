export { MyJobsLayout as default } from '@/features/posted-jobs/MyJobsLayout';
