export { GuestGigScreen as default } from '@/features/explore/GuestGigScreen';
