export { WorkModeScreen as default } from '@/features/account/WorkModeScreen';
