export { SystemStatesScreen as default } from '@/features/dev/SystemStatesScreen';
