export { BookWorkerScreen as default } from '@/features/bookings/BookWorkerScreen';
