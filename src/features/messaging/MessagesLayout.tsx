import { Stack } from 'expo-router';

import { BootingView } from '@/components/BootingView';
import { useAuth } from '@/core/session/AuthProvider';
import { colors } from '@/design/tokens';

export function MessagesLayout() {
  const { status } = useAuth();
  if (status === 'loading') return <BootingView />; // opened by its address: nobody can ask the server yet
  return <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: colors.surface } }} />;
}
