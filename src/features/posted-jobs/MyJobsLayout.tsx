import { StackLayout } from '@/components/StackLayout';

export const MyJobsLayout = () => <StackLayout shell="employer" />;
