export { FinalVerificationScreen as default } from '@/features/account/FinalVerificationScreen';
