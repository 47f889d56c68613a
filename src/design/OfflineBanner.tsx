import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useNetworkStatus } from '@/core/query/useNetworkStatus';
import { useTranslate } from '@/i18n/LocaleProvider';

import { Spinner } from './Spinner';
import { Text } from './v1/Text';
import { colors, shadows, spacing, tints } from './v1/tokens';

/** Lies over every screen while the phone is offline. */
export function OfflineBanner() {
  const { isOffline } = useNetworkStatus();
  const { top } = useSafeAreaInsets();
  const t = useTranslate();
  if (!isOffline) return null;
  return (
    <View accessibilityRole="alert" aria-live="polite" style={[styles.card, { top: top + spacing.xs }]}>
      <View style={styles.well}>
        <Spinner />
      </View>
      <View style={styles.texts}>
        <Text variant="bodySmStrong" tone="inverse">
          {t('common.offline.title')}
        </Text>
        <Text variant="micro" style={styles.body}>
          {t('common.offline.body')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 12,
    right: 12,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 11,
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderRadius: 16,
    backgroundColor: colors.neutral900,
    pointerEvents: 'none', // the back button below it still works
    ...shadows.sheet,
  },
  well: {
    width: 34,
    height: 34,
    borderRadius: 11,
    backgroundColor: tints.onDark14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1 },
  body: { color: tints.onDark72 },
});
