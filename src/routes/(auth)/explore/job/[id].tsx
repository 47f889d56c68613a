export { GuestJobScreen as default } from '@/features/explore/GuestJobScreen';
