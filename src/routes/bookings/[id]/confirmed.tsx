export { BookingConfirmedScreen as default } from '@/features/bookings/BookingConfirmedScreen';
