export { ApplyScreen as default } from '@/features/applications/ApplyScreen';
