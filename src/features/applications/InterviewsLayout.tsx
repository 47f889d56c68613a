import { StackLayout } from '@/components/StackLayout';

export const InterviewsLayout = () => <StackLayout />;
