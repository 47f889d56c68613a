import { useState } from 'react';

import { useInFront } from '@/core/links/useInFront';
import { queryKeys } from '@/core/query/query-keys';
import { settle, type Outcome } from '@/core/query/settle';
import { useOldMove } from '@/core/query/useOldSubmit';
import {
  useAcceptCounterProposalMutation,
  useCounterProposeMutation,
  useMarkBookingPaidMutation,
  useMarkWorkDoneMutation,
  useUpdateInformalBookingMutation,
} from '@/data/bookings/queries';
import type { BookingStatus, CounterTerms, InformalBooking } from '@/data/bookings/records';
import { informalBookingsService, type FinishedWork } from '@/data/bookings/service';
import { useRefresh } from '@/data/writes';
import { useTranslate } from '@/i18n/LocaleProvider';
import { showAlert } from '@/platform/alert';

/** Tells what became of it. */
type Step = () => Promise<Outcome>;

interface Handlers {
  onDone?: () => void;
  onFailed: (reason: string) => void;
}

/**
 * Everything that moves a booking on. `take` runs one step at a time and ignores the second of two quick
 * presses, also where that would hit the button that has just taken the first one's place. A list hands in the
 * guard that all its rows share. Who has opened something else by the time of the answer is led on when they come
 * back to the form that it was for, but not out of a list; a refusal is told wherever they are.
 */
export function useBookingSteps(id: number, shared?: ReturnType<typeof useOldMove>) {
  const t = useTranslate();
  const [isBusy, setBusy] = useState(false);
  const { isInFront } = useInFront();
  const own = useOldMove();
  const press = shared ?? own;
  const take = (step: Step, { onDone, onFailed }: Handlers) =>
    press(
      async () => {
        setBusy(true);
        const outcome = await step();
        setBusy(false);
        if (outcome.kind === 'done') return isInFront();
        if (isInFront()) onFailed(outcome.message);
        else showAlert(t('bookings.updateFailed'), outcome.message);
        throw outcome.error; // the next press may follow at once
      },
      { onSuccess: (wasThere) => (wasThere || !shared) && onDone?.() },
    );

  const update = useUpdateInformalBookingMutation(id);
  const finish = useMarkWorkDoneMutation(id);
  const pay = useMarkBookingPaidMutation(id);
  const counter = useCounterProposeMutation(id);
  const accept = useAcceptCounterProposalMutation(id);
  const refresh = useRefresh(queryKeys.informalBookings.all);

  /** After a refusal the booking is fetched again, so that the screen stops offering what can't be done. */
  const send = async (write: () => Promise<unknown>, hasLanded: (booking: InformalBooking) => boolean) => {
    let isAnswered = false;
    const landed = () => informalBookingsService.detail(id).then(hasLanded);
    const outcome = await settle(() => write().then(() => void (isAnswered = true)), landed);
    if (!isAnswered) void refresh();
    return outcome;
  };

  return {
    isBusy,
    take,
    moveTo: (status: BookingStatus) => send(() => update.mutateAsync({ status }), hasReached(status)),
    markDone: (work: FinishedWork) =>
      send(() => finish.mutateAsync(work), hasReached('AWAITING_CONFIRMATION')),
    markPaid: () =>
      send(
        () => pay.mutateAsync(),
        ({ markedAsPaid }) => markedAsPaid,
      ),
    suggestTerms: (terms: CounterTerms) =>
      send(
        () => counter.mutateAsync(terms),
        ({ counterProposal }) => !!counterProposal, // by now it may have been answered
      ),
    acceptTerms: () => send(() => accept.mutateAsync(), hasReached('ACCEPTED')),
  };
}

const hasReached =
  (wanted: BookingStatus) =>
  ({ statusHistory }: InformalBooking) =>
    statusHistory.some(({ status }) => status === wanted);
