import { useEffect, useRef } from 'react';

import { router } from '@/core/links/links';
import { useOldSubmit } from '@/core/query/useOldSubmit';
import type { AuthResult } from '@/core/session/auth-service';

/**
 * `useOldSubmit` for what may sign somebody in. Who has gone back by then is signed in all the same: on the screens for
 * guests they could only make another account.
 */
export function useSignInSubmit<Input extends { idempotencyKey?: string }, Result extends AuthResult | null>(
  write: (input: Input) => Promise<Result>,
) {
  const isThereRef = useRef(true);
  useEffect(() => {
    isThereRef.current = true;
    return () => void (isThereRef.current = false);
  }, []);

  return useOldSubmit(async (input: Input) => {
    const reply = await write(input);
    if (reply?.session && !isThereRef.current) router.replace('/');
    return reply;
  });
}
