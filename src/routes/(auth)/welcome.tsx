export { WelcomeScreen as default } from '@/features/account/sign-up/WelcomeScreen';
