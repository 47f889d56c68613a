import { StyleSheet, View } from 'react-native';

import { useNetworkStatus } from '@/core/query/useNetworkStatus';
import { useTranslate } from '@/i18n/LocaleProvider';

import { Icon } from './Icon';
import { Text } from './v1/Text';
import { colors, spacing } from './v1/tokens';

/** Ends a paged list while the phone is offline. */
export function OfflineListFooter() {
  const { isOffline } = useNetworkStatus();
  const t = useTranslate();
  if (!isOffline) return null;
  return (
    <View style={styles.row}>
      <Icon name="wifi-router-minimalistic-linear" size={15} color={colors.neutral300} />
      <Text variant="caption" tone="faint" style={styles.text}>
        {t('common.offline.listFooter')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingVertical: spacing.md + 2,
  },
  text: { flexShrink: 1 },
});
