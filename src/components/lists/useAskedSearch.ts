import { useEffect, useState } from 'react';

import { router } from '@/core/links/links';
import { useTextParam } from '@/core/links/params';

// They end the last search: it may have been mistyped.
export const ALL_JOBS = '/(worker)/discover?q=';
export const ALL_WORKERS = '/(employer)/find-talent?q=';

/**
 * Other screens lead here with a text to search for, or with an empty one, for everything. The tab stays mounted, so
 * each such text is taken over as it comes, and then taken out of the address: the same one can be asked for again.
 */
export function useAskedSearch(onAsked: (text: string) => void) {
  const asked = useTextParam('q');
  const [taken, setTaken] = useState<string>();
  if (asked !== taken) {
    setTaken(asked);
    if (asked !== undefined) onAsked(asked);
  }
  useEffect(() => {
    if (asked !== undefined) router.setParams({ q: undefined });
  }, [asked]);
}
