export { LocalJobDetailScreen as default } from '@/features/local-jobs/LocalJobDetailScreen';
