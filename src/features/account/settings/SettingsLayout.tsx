import { StackLayout } from '@/components/StackLayout';

export const SettingsLayout = () => <StackLayout shell={['worker', 'employer']} />;
