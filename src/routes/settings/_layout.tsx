export { SettingsLayout as default } from '@/features/account/settings/SettingsLayout';
