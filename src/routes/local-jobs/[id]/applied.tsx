export { InformalApplicationSentScreen as default } from '@/features/local-jobs/InformalApplicationSentScreen';
