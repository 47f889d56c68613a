export { BasicsScreen as default } from '@/features/local-worker/wizard/BasicsScreen';
