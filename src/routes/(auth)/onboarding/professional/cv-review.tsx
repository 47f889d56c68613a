export { CvReviewScreen as default } from '@/features/professional/wizard/CvReviewScreen';
