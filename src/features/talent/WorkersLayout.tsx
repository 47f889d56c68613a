import { StackLayout } from '@/components/StackLayout';

/** Workers look at their own profile here, employers at everybody's. */
export const WorkersLayout = () => <StackLayout shell={['worker', 'employer']} />;
