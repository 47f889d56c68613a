export { ConfirmCompletionScreen as default } from '@/features/bookings/ConfirmCompletionScreen';
