export { PermissionsScreen as default } from '@/features/messaging/PermissionsScreen';
