import { useConfirmedWrite } from '@/core/query/useConfirmedWrite';
import { useAskForBooking, useCounterProposeMutation } from '@/data/bookings/queries';
import type { CounterTerms, InformalBooking } from '@/data/bookings/records';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';
import { showAlert } from '@/platform/alert';

import { isSuggested } from './counter-offer';

/** Sends a worker's other terms. `suggest` resolves to whether the client has them, or earlier ones. */
export function useSuggestTerms(id: number) {
  const t = useTranslate();
  const { formatRwf, formatSlotLabel } = useFormat();
  const { mutateAsync: propose } = useCounterProposeMutation(id);
  const ask = useAskForBooking(id);
  const { run, ...sending } = useConfirmedWrite(t('bookings.offer.title'));

  const suggest = async (terms: CounterTerms): Promise<boolean> => {
    const client: { has?: InformalBooking['counterProposal'] } = {};
    const landed = async () => !!(client.has = (await ask()).counterProposal);
    const isThere = await run(() => propose(terms), { landed });
    if (isThere && client.has && !isSuggested(terms, client.has)) {
      const { proposedRate, proposedStartDate } = client.has;
      const arrived = [formatRwf(proposedRate), formatSlotLabel(proposedStartDate)];
      showAlert(t('bookings.counter.youSuggested'), arrived.join(' · '));
    }
    return isThere;
  };
  return { suggest, ...sending };
}
