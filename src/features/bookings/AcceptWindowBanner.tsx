import { useState } from 'react';

import { Banner } from '@/design/Banner';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';

interface AcceptWindowBannerProps {
  /** Without it the usual window is told. */
  expiresAt?: string;
  workerName: string;
}

/** How long the worker has to accept a request, as it was when the banner came up. */
export function AcceptWindowBanner({ expiresAt, workerName: name }: AcceptWindowBannerProps) {
  const t = useTranslate();
  const { formatTimeLeft } = useFormat();
  const [now] = useState(() => Date.now());

  if (expiresAt && Date.parse(expiresAt) <= now) {
    return (
      <Banner
        tone="warning"
        icon="clock-circle-bold"
        message={t('bookings.acceptWindow.expired', { name })}
      />
    );
  }
  const message = expiresAt
    ? t('bookings.acceptWindow.left', { name, left: formatTimeLeft(expiresAt, now) })
    : t('bookings.acceptWindow.default', { name });
  return <Banner tone="sky" icon="clock-circle-bold" message={message} />;
}
