export { PermissionsScreen as default } from '@/features/notifications/PermissionsScreen';
