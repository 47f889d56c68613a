export { FinalVerificationScreen as default } from '@/features/account/sign-up/FinalVerificationScreen';
