export { StartScreen as default } from '@/core/root/StartScreen';
