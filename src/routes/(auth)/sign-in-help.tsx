export { SignInHelpScreen as default } from '@/features/account/sign-up/SignInHelpScreen';
