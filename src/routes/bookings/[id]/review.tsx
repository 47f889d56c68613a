export { ReviewReceivedScreen as default } from '@/features/bookings/ReviewReceivedScreen';
