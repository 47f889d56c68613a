export { ChooseLaneScreen as default } from '@/features/account/sign-up/ChooseLaneScreen';
