export { VerificationPendingScreen as default } from '@/features/local-worker/wizard/VerificationPendingScreen';
