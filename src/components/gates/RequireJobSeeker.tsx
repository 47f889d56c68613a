import type { ReactNode } from 'react';

import { Redirect } from '@/core/links/links';
import { useSession } from '@/core/session/useSession';

import { RequireAccount } from './RequireAccount';

/** For the wizards that make a worker's profile. Employers are led to what their own account needs. */
export function RequireJobSeeker({ children }: { children: ReactNode }) {
  const { shell } = useSession();
  return <RequireAccount>{shell === 'employer' ? <Redirect href="/" /> : children}</RequireAccount>;
}
