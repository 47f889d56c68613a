import { router } from '@/core/links/links';
import { useInFront } from '@/core/links/useInFront';
import { useConfirmedWrite } from '@/core/query/useConfirmedWrite';
import { useAskForBooking, useMarkWorkDoneMutation } from '@/data/bookings/queries';
import type { InformalBooking } from '@/data/bookings/records';
import type { FinishedWork } from '@/data/bookings/service';
import { useTranslate } from '@/i18n/LocaleProvider';
import { showAlert } from '@/platform/alert';

import { hasReached } from './status';

/** Hands finished work in, and leads on to what follows. */
export function useSendWork(id: number) {
  const t = useTranslate();
  const { mutateAsync: finish } = useMarkWorkDoneMutation(id);
  const ask = useAskForBooking(id);
  const { whenInFront } = useInFront();
  const title = t('bookings.complete.failed');
  const { run, isPending } = useConfirmedWrite(title);

  const send = async (work: FinishedWork) => {
    const client: { has?: InformalBooking } = {};
    const write = async () => {
      client.has = await finish(work);
      if (!isHandedIn(work, client.has)) client.has = await ask().catch(() => undefined); // or it told less
    };
    const isThere = await run(write, {
      landed: async () => hasReached('AWAITING_CONFIRMATION')((client.has = await ask())),
      onFailure: (reason) => showAlert(title, reason),
    });
    if (!isThere) return;
    whenInFront(() => {
      router.replace(`/bookings/${id}/submitted`);
      if (client.has && !isHandedIn(work, client.has)) tellWhatArrived(client.has);
    });
  };
  /** Work is handed in once: what was changed after a lost answer came too late. */
  const tellWhatArrived = ({ completionNote, completionPhotos }: InformalBooking) =>
    showAlert(
      t('bookings.submitted.steps.markedDone'),
      [
        `${t('bookings.complete.note')}: ${completionNote ? `“${completionNote}”` : '–'}`,
        `${t('bookings.confirm.photos')}: ${completionPhotos.length}`,
      ].join('\n'),
    );
  return { send, isPending };
}

const isHandedIn = (work: FinishedWork, { completionNote = '', completionPhotos }: InformalBooking) =>
  completionNote === work.completionNote && completionPhotos.length === work.completionPhotos.length;
