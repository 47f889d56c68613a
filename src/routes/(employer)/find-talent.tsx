export { FindTalentScreen as default } from '@/features/employer-shell/FindTalentScreen';
