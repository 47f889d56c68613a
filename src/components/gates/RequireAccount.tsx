import type { ReactNode } from 'react';

import { Redirect } from '@/core/links/links';
import { useAuth } from '@/core/session/AuthProvider';

/** For screens that finish an account: without one they have nothing to finish. */
export function RequireAccount({ children }: { children: ReactNode }) {
  const { status } = useAuth();
  return status === 'signed-out' ? <Redirect href="/(auth)/welcome" /> : children;
}
