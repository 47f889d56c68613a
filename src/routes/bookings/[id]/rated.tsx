export { ReviewSubmittedScreen as default } from '@/features/bookings/ReviewSubmittedScreen';
