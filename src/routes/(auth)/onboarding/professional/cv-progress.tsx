export { CvProgressScreen as default } from '@/features/professional/wizard/CvProgressScreen';
