import { useEffect } from 'react';

import { router } from '@/core/links/links';

import { keptWork } from './work-draft';

/** The phone has ended the app behind its camera: it starts at home again, and leads back to the work. */
export function useUnfinishedWork() {
  useEffect(() => {
    void keptWork().then((kept) => kept && router.push(`/bookings/${kept.bookingId}/complete`));
  }, []);
}
