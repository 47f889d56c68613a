import { Stack } from 'expo-router';

import { RequireGuest } from '@/components/RequireGuest';
import { colors } from '@/design/tokens';

import { SignupDraftProvider } from './signup-draft';

/** Everything before a shell: welcome, sign-up, sign-in, and what guests may look at. */
export const AuthLayout = () => (
  <RequireGuest>
    <SignupDraftProvider>
      <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: colors.surface } }} />
    </SignupDraftProvider>
  </RequireGuest>
);
