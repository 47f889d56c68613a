import { useRef } from 'react';

import type { PressHandlers } from '@/core/query/useOnePress';

/**
 * Codes are checked as soon as they are complete, one at a time. Digits that were corrected while an older check ran
 * are checked once that one has failed, and only then is a failure told.
 */
export function useNewestCode<Result>(check: (code: string, handlers: PressHandlers<Result>) => void) {
  const newestRef = useRef('');
  const submit = (code: string, { onSuccess, onError }: PressHandlers<Result>) => {
    newestRef.current = code;
    check(code, {
      onSuccess,
      onError: (error) => {
        const newest = newestRef.current;
        if (newest === code) onError?.(error);
        else submit(newest, { onSuccess, onError });
      },
    });
  };
  return submit;
}
