export { SignInHelpScreen as default } from '@/features/account/SignInHelpScreen';
