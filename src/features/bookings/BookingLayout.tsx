import { Stack } from 'expo-router';

import { colors } from '@/design/tokens';

export const BookingLayout = () => (
  <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: colors.background } }} />
);
