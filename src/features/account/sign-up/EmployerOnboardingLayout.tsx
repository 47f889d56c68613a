import { Stack } from 'expo-router';

import { colors } from '@/design/tokens';

export const EmployerOnboardingLayout = () => (
  <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: colors.surface } }} />
);
