import { useState } from 'react';

import { ApiError } from '@/core/api/api-error';
import { getApiErrorMessage, getNotSavedMessage, getUnconfirmedMessage } from '@/core/api/error-message';
import { queryKeys } from '@/core/query/query-keys';
import { useOnePress } from '@/core/query/useOnePress';
import {
  useAcceptCounterProposalMutation,
  useCounterProposeMutation,
  useMarkBookingPaidMutation,
  useMarkWorkDoneMutation,
  useUpdateInformalBookingMutation,
} from '@/data/bookings/queries';
import type { BookingStatus, InformalBooking } from '@/data/bookings/records';
import { informalBookingsService, type CounterTerms, type FinishedWork } from '@/data/bookings/service';
import { useRefresh } from '@/data/writes';

import { pendingCounterProposal } from './counter-proposal';

/** Fails with an `Error` whose message tells people what became of it. */
type Step = () => Promise<void>;

interface Handlers {
  onDone?: () => void;
  onFailed: (reason: string) => void;
}

/**
 * Everything that moves a booking on. `take` runs one step at a time and ignores the second of two quick
 * presses, also where that would hit the button that has just taken the first one's place.
 */
export function useBookingSteps(id: number) {
  const [isBusy, setBusy] = useState(false);
  const press = useOnePress();
  const take = (step: Step, { onDone, onFailed }: Handlers) => {
    const run = () => {
      setBusy(true);
      return step().finally(() => setBusy(false));
    };
    press(run, { onSuccess: onDone, onError: (failure) => onFailed((failure as Error).message) });
  };

  const update = useUpdateInformalBookingMutation(id);
  const finish = useMarkWorkDoneMutation(id);
  const pay = useMarkBookingPaidMutation(id);
  const counter = useCounterProposeMutation(id);
  const accept = useAcceptCounterProposalMutation(id);
  const refresh = useRefresh(queryKeys.informalBookings.all);

  /** After a refusal the booking is fetched again, so that the screen stops offering what can't be done. */
  const settle = async (send: () => Promise<unknown>, hasLanded: (booking: InformalBooking) => boolean) => {
    try {
      await send();
    } catch (error) {
      if (error instanceof ApiError && error.isOutcomeUnknown) {
        const landed = await informalBookingsService.detail(id).then(hasLanded, () => undefined);
        if (landed === undefined) throw new Error(getUnconfirmedMessage());
        if (!landed) throw new Error(getNotSavedMessage(error));
        await refresh();
      } else {
        void refresh();
        throw new Error(getApiErrorMessage(error));
      }
    }
  };

  return {
    isBusy,
    take,
    moveTo: (status: BookingStatus) => settle(() => update.mutateAsync({ status }), hasReached(status)),
    markDone: (work: FinishedWork) =>
      settle(() => finish.mutateAsync(work), hasReached('AWAITING_CONFIRMATION')),
    markPaid: () =>
      settle(
        () => pay.mutateAsync(),
        ({ markedAsPaid }) => markedAsPaid,
      ),
    suggestTerms: (terms: CounterTerms) =>
      settle(
        () => counter.mutateAsync(terms),
        (booking) => !!pendingCounterProposal(booking),
      ),
    acceptTerms: () => settle(() => accept.mutateAsync(), hasReached('ACCEPTED')),
  };
}

const hasReached =
  (wanted: BookingStatus) =>
  ({ statusHistory }: InformalBooking) =>
    statusHistory.some(({ status }) => status === wanted);
