import { useQueryClient } from '@tanstack/react-query';

import type { ApiError } from '@/core/api/api-error';
import { router, withParams } from '@/core/links/links';
import { queryKeys } from '@/core/query/query-keys';
import { useOnePress } from '@/core/query/useOnePress';
import type { AuthChallenge, User } from '@/core/session/records';
import { useStartOnboardingVerificationMutation } from '@/data/account/queries';

interface SendOptions {
  /** Where the person goes on after the code. */
  next?: string;
  navigation?: 'replace' | 'push' | 'replace-opener';
}

/** Sends a code to the unproved contact of the signed-in account, and opens the screen that takes it. */
export function useSendOnboardingCode() {
  const queryClient = useQueryClient();
  const verification = useStartOnboardingVerificationMutation();
  const { press, isPending } = useOnePress();

  const send = ({ next, navigation = 'replace' }: SendOptions = {}) =>
    press(verification.mutateAsync, {
      onSuccess: (challenge) => {
        // The newest account: its contact may have been mended just before.
        const user = queryClient.getQueryData<User>(queryKeys.auth.me());
        const { challengeId, verificationStep = 1, verificationSteps = 1 } = challenge;
        const identifier = destinationOf(challenge, user);
        const code = { challengeId, identifier, verificationStep, verificationSteps, next };
        // The screen below may be waiting for an older code.
        if (navigation === 'replace-opener' && router.canGoBack()) router.back();
        const go = navigation === 'push' ? router.push : router.replace;
        go(withParams('/(auth)/otp', { ...code, mode: 'register', deferred: true }));
      },
    });

  return { send, isPending, error: verification.error as ApiError | null };
}

function destinationOf({ verificationChannel }: AuthChallenge, user?: User) {
  const byEmail = verificationChannel === 'EMAIL' && user?.email;
  return byEmail || user?.phone_number || user?.email;
}
