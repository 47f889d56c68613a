export { WorkSubmittedScreen as default } from '@/features/bookings/WorkSubmittedScreen';
