export { PostJobWhereScreen as default } from '@/features/post-job/PostJobWhereScreen';
