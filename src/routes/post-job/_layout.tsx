export { PostJobLayout as default } from '@/features/post-job/PostJobLayout';
