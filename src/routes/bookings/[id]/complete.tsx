export { MarkWorkDoneScreen as default } from '@/features/bookings/MarkWorkDoneScreen';
