import { StackLayout } from '@/components/StackLayout';

export const BookingLayout = () => <StackLayout />;
