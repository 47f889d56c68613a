import { Stack } from 'expo-router';

import { RequireShell } from '@/components/RequireShell';
import { colors } from '@/design/tokens';

/** Workers look at their own profile here, employers at everybody's. */
export const WorkersLayout = () => (
  <RequireShell shell={['worker', 'employer']}>
    <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: colors.background } }} />
  </RequireShell>
);
