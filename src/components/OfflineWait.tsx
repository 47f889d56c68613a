import { useNetworkStatus } from '@/core/query/useNetworkStatus';
import { Text } from '@/design/Text';
import { useTranslate } from '@/i18n/LocaleProvider';

/** Below a sign of waiting that goes on until there is a connection: else it looks as if the app hung. */
export function OfflineWait() {
  const t = useTranslate();
  const { isOffline } = useNetworkStatus();
  return isOffline ? <Text tone="subtle">{t('common.offline.title')}</Text> : null;
}
