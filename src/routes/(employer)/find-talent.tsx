export { FindTalentScreen as default } from '@/features/talent/FindTalentScreen';
