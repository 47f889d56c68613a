export { WorkModeScreen as default } from '@/features/account/settings/WorkModeScreen';
