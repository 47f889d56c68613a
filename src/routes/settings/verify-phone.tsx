export { VerifyPhoneScreen as default } from '@/features/account/VerifyPhoneScreen';
