export { NotificationSettingsScreen as default } from '@/features/messaging/NotificationSettingsScreen';
