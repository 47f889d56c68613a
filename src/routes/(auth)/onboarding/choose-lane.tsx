export { ChooseLaneScreen as default } from '@/features/account/ChooseLaneScreen';
