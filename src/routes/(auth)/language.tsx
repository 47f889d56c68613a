export { LanguageScreen as default } from '@/features/account/sign-up/LanguageScreen';
