export { PostJobReviewScreen as default } from '@/features/post-job/PostJobReviewScreen';
