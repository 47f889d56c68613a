import { useEffect } from 'react';

import { router, type AppPath } from '@/core/links/links';

import { hasLostDocument } from './draft-photo';

/** The phone has ended the app behind its camera: this leads back to where the identity document is sent. */
export function useLostDocument(screen: AppPath) {
  useEffect(() => {
    hasLostDocument().then(
      (has) => has && router.navigate(screen),
      () => undefined,
    );
  }, [screen]);
}
