export { ReviewScreen as default } from '@/features/local-worker/wizard/ReviewScreen';
