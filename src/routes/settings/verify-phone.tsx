export { VerifyPhoneScreen as default } from '@/features/account/settings/VerifyPhoneScreen';
