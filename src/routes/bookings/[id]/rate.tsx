export { RateWorkerScreen as default } from '@/features/bookings/RateWorkerScreen';
