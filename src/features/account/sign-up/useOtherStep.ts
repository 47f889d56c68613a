import type { AppPath } from '@/core/links/links';
import { startVerdict } from '@/core/session/shell-verdict';
import { useSession } from '@/core/session/useSession';

/** Where an account goes on instead that isn't at this step: an address can be opened at any time. */
export function useOtherStep(step: AppPath): AppPath | undefined {
  const session = useSession();
  const next = startVerdict(session);
  if (!session.user || next === 'wait' || next.redirectTo === step) return undefined;
  return next.redirectTo;
}
