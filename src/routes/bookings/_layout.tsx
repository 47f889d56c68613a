export { BookingLayout as default } from '@/features/bookings/BookingLayout';
