import { useEffect, useState } from 'react';

import { useNetworkStatus } from '@/core/query/useNetworkStatus';
import { Text } from '@/design/Text';
import { useTranslate } from '@/i18n/LocaleProvider';

/**
 * Below a sign of waiting that may go on: else it looks as if the app hung. A phone can have a signal and still get
 * nothing through, and only time tells.
 */
export function OfflineWait() {
  const t = useTranslate();
  const { isOffline } = useNetworkStatus();
  const isLong = useHasPassed(LONG_MS);
  const isVeryLong = useHasPassed(VERY_LONG_MS);
  if (isOffline || isVeryLong) return <Text tone="subtle">{t('common.offline.title')}</Text>;
  return isLong ? <Text tone="subtle">{t('common.loading')}</Text> : null;
}

const LONG_MS = 3_000;
const VERY_LONG_MS = 10_000;

function useHasPassed(ms: number): boolean {
  const [hasPassed, setPassed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setPassed(true), ms);
    return () => clearTimeout(timer);
  }, [ms]);
  return hasPassed;
}
