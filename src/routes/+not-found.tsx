export { StartScreen as default } from '@/root/StartScreen';
