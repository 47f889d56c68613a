import { Stack } from 'expo-router';

import { colors } from '@/design/tokens';

export const MessagesLayout = () => (
  <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: colors.surface } }} />
);
