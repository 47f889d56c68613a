export { CvUploadScreen as default } from '@/features/professional/wizard/CvUploadScreen';
