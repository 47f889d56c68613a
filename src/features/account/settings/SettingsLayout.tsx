import { Stack } from 'expo-router';

import { RequireShell } from '@/components/RequireShell';
import { colors } from '@/design/tokens';

export const SettingsLayout = () => (
  <RequireShell shell={['worker', 'employer']}>
    <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: colors.background } }} />
  </RequireShell>
);
