export { LanguageSettingsScreen as default } from '@/features/account/settings/LanguageSettingsScreen';
