import { useEffect, type ReactNode } from 'react';

import { flushExperienceEvents } from '@/core/journey/events';
import { clearExperienceSession } from '@/core/journey/experience-session';
import type { Shell } from '@/core/session/onboarding-step';
import { shellVerdict } from '@/core/session/shell-verdict';
import { useSession } from '@/core/session/useSession';

import { Gate } from './Gate';

interface RequireShellProps {
  shell: Shell | Shell[];
  children: ReactNode;
}

/** Shows its screens only to somebody who is signed in, set up, and in one of these shells. */
export function RequireShell({ shell, children }: RequireShellProps) {
  const session = useSession();
  const arrived =
    session.isReady && session.isSignedIn && !!session.user && session.onboardingStep === 'done';
  useEffect(() => {
    if (!arrived) return;
    void flushExperienceEvents();
    clearExperienceSession();
  }, [arrived]);
  return <Gate verdict={shellVerdict(session, [shell].flat())}>{children}</Gate>;
}
