export { JobPostedScreen as default } from '@/features/post-job/JobPostedScreen';
