export { EmailScreen as default } from '@/features/account/sign-up/EmailScreen';
