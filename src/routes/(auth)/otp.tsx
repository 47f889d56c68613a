export { OtpScreen as default } from '@/features/account/sign-up/OtpScreen';
