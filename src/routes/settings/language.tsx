export { LanguageSettingsScreen as default } from '@/features/account/LanguageSettingsScreen';
