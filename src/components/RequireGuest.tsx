import { useSegments } from 'expo-router';
import type { ReactNode } from 'react';

import { guestVerdict } from '@/core/session/shell-verdict';
import { useSession } from '@/core/session/useSession';

import { Gate } from './Gate';

/** Keeps somebody whose account is finished out of the sign-up, but for the screens that finish it. */
export const RequireGuest = ({ children }: { children: ReactNode }) => (
  <Gate verdict={guestVerdict(useSession(), useSegments())}>{children}</Gate>
);
