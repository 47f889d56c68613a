export { SettingsLayout as default } from '@/features/account/SettingsLayout';
