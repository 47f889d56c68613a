export { SessionScreen as default } from '@/features/dev/SessionScreen';
