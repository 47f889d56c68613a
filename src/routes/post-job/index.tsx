export { PostJobBasicsScreen as default } from '@/features/post-job/PostJobBasicsScreen';
