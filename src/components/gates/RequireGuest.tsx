import { useSegments } from 'expo-router';
import { useState, type ReactNode } from 'react';

import { guestVerdict } from '@/core/session/shell-verdict';
import { useSession } from '@/core/session/useSession';

import { Gate } from './Gate';

/** Keeps somebody whose account is finished out of the sign-up, but for the screens that finish it. */
export function RequireGuest({ children }: { children: ReactNode }) {
  const segments = useSegments();
  const verdict = guestVerdict(useSession(), segments);

  // The local worker's wizard decides on entering: an answer that comes late throws nobody out of what they type there.
  const isInWizard = segments.join('/').startsWith('(auth)/onboarding/local');
  const [wasLetIn, setLetIn] = useState(false);
  const isLetIn = isInWizard && (wasLetIn || verdict === 'show');
  if (isLetIn !== wasLetIn) setLetIn(isLetIn);

  return <Gate verdict={isLetIn && verdict !== 'wait' ? 'show' : verdict}>{children}</Gate>;
}
