import { useConfirmedWrite } from '@/core/query/useConfirmedWrite';
import { useAskForBooking, useCounterProposeMutation } from '@/data/bookings/queries';
import type { CounterTerms, InformalBooking } from '@/data/bookings/records';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';
import { showAlert } from '@/platform/alert';

import { bookingTerms } from './booking-terms';
import { isSuggested } from './counter-offer';
import { currentTerms } from './counter-proposal';

/** Sends a worker's other terms. `suggest` resolves to whether the client has them, or earlier ones. */
export function useSuggestTerms(id: number) {
  const t = useTranslate();
  const format = useFormat();
  const { mutateAsync: propose } = useCounterProposeMutation(id);
  const ask = useAskForBooking(id);
  const { run, ...sending } = useConfirmedWrite(t('bookings.offer.title'));

  const suggest = async (terms: CounterTerms): Promise<boolean> => {
    const client: { has?: InformalBooking } = {};
    const landed = async () => !!(client.has = await ask()).counterProposal;
    const isThere = await run(() => propose(terms), { landed });
    if (isThere && client.has?.counterProposal && !isSuggested(terms, client.has.counterProposal)) {
      showAlert(t('bookings.counter.youSuggested'), bookingTerms(currentTerms(client.has), t, format));
    }
    return isThere;
  };
  return { suggest, ...sending };
}
