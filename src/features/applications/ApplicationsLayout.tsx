import { StackLayout } from '@/components/StackLayout';

export const ApplicationsLayout = () => <StackLayout />;
