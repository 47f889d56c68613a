import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useNetworkStatus } from '@/core/query/useNetworkStatus';
import { useTranslate } from '@/i18n/LocaleProvider';

import { Icon } from './Icon';
import { Spinner } from './Spinner';
import { Touchable } from './Touchable';
import { Text } from './v1/Text';
import { colors, shadows, spacing, tints } from './v1/tokens';

/**
 * Lies over every screen while the phone is offline. After a moment only its glyph is left, at the edge: the way
 * back and the title are needed offline too. A press opens it again.
 */
export function OfflineBanner({ glyphTop = BELOW_HEADERS }: OfflineBannerProps) {
  const { isOffline } = useNetworkStatus();
  return isOffline ? <Notice glyphTop={glyphTop} /> : null;
}

interface OfflineBannerProps {
  /** Where the glyph covers nothing that can be pressed. */
  glyphTop?: number;
}

function Notice({ glyphTop }: Required<OfflineBannerProps>) {
  const { top } = useSafeAreaInsets();
  const t = useTranslate();
  const [isOpen, setOpen] = useState(true);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => setOpen(false), OPEN_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  if (!isOpen) {
    return (
      <Touchable
        label={t('common.offline.title')}
        onPress={() => setOpen(true)}
        style={[styles.tab, { top: top + glyphTop }]}
      >
        <Icon name="wifi-router-minimalistic-linear" size={14} color={colors.white} />
      </Touchable>
    );
  }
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

const OPEN_MS = 4000;
const BELOW_HEADERS = 64;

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
  tab: {
    position: 'absolute',
    right: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: spacing.md, // a page's margin: it covers none of its buttons, and takes no press from them
    height: 56,
    borderTopLeftRadius: spacing.sm,
    borderBottomLeftRadius: spacing.sm,
    backgroundColor: colors.neutral900,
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
