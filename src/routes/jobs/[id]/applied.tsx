export { ApplicationSentScreen as default } from '@/features/applications/ApplicationSentScreen';
