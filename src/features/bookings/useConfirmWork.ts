import { currentSignIn } from '@/core/api/token-record';
import { router } from '@/core/links/links';
import { useInFront } from '@/core/links/useInFront';
import { settle } from '@/core/query/settle';
import { useConfirmedWrite } from '@/core/query/useConfirmedWrite';
import {
  useAskForBooking,
  useMarkBookingPaidMutation,
  useUpdateInformalBookingMutation,
} from '@/data/bookings/queries';
import { useTranslate } from '@/i18n/LocaleProvider';
import { showAlert } from '@/platform/alert';

import { hasReached } from './status';

/** Confirms finished work and, if the employer has ticked that, its payment. */
export function useConfirmWork(id: number) {
  const t = useTranslate();
  const { mutateAsync: update } = useUpdateInformalBookingMutation(id);
  const { mutateAsync: markPaid } = useMarkBookingPaidMutation(id);
  const ask = useAskForBooking(id);
  const { whenInFront } = useInFront();
  const title = t('bookings.confirm.failed');
  const { run, isPending } = useConfirmedWrite(title);

  /** Once the work is confirmed, whatever becomes of this. */
  const pay = async () => {
    const signIn = currentSignIn();
    const paid = await settle(markPaid, async () => (await ask()).markedAsPaid);
    if (paid.kind === 'done' || signIn !== currentSignIn()) return;
    const isUnpaid = paid.kind === 'failed'; // otherwise nobody knows
    showAlert(
      t(isUnpaid ? 'bookings.confirm.paidFailedTitle' : 'bookings.actions.markPaid'),
      t('bookings.confirm.paidFailedBody', { reason: paid.message }),
    );
  };
  const confirm = async (isPaid: boolean) => {
    const write = async () => {
      await update({ status: 'COMPLETED' });
      if (isPaid) await pay();
    };
    const landed = async () => {
      const isConfirmed = hasReached('COMPLETED')(await ask());
      if (isConfirmed && isPaid) await pay();
      return isConfirmed;
    };
    const isDone = await run(write, { landed, onFailure: (reason) => showAlert(title, reason) });
    if (isDone) whenInFront(() => router.replace(`/bookings/${id}/rate`));
  };
  return { confirm, isPending };
}
