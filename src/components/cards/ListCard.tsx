import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/design/Card';
import { PressableBox } from '@/design/PressableBox';
import { StatusChip } from '@/design/StatusChip';
import { Text } from '@/design/Text';
import { colors, radius, spacing } from '@/design/tokens';

import type { StatusDisplay } from '@/design/StatusChip';

interface ListCardProps {
  /** Read in place of the texts inside; null where they speak for themselves. */
  label?: string | null;
  /** Without it the card only shows. */
  onPress?: () => void;
  dimmed?: boolean;
  children: ReactNode;
  /** Under a hairline. */
  footer?: ReactNode;
  /** At the footer's right edge. */
  footerEnd?: ReactNode;
  /** Buttons of the card's own, beside the part that opens it: no button can stand inside another. */
  actions?: ReactNode;
}

/** A record in a list. It casts no shadow, so that long lists scroll smoothly on cheap phones. */
export function ListCard({
  label = null,
  onPress,
  dimmed,
  children,
  footer,
  footerEnd,
  actions,
}: ListCardProps) {
  return (
    <Card padded={false} dimmed={dimmed} style={styles.card}>
      <PressableBox label={label} onPress={onPress} style={styles.content}>
        {children}
        {footer && (
          <View style={styles.footer}>
            {footer}
            {footerEnd && <View style={styles.footerEnd}>{footerEnd}</View>}
          </View>
        )}
      </PressableBox>
      {actions}
    </Card>
  );
}

interface ListCardHeadProps {
  /** A photo or glyph before the texts. */
  leading?: ReactNode;
  title: string;
  subline: string;
  status?: StatusDisplay;
}

export const ListCardHead = ({ leading, title, subline, status }: ListCardHeadProps) => (
  <View style={[styles.head, !!leading && styles.centred]}>
    {leading}
    <View style={styles.texts}>
      <View style={styles.titleRow}>
        <Text variant="titleSm" numberOfLines={3} style={styles.title}>
          {title}
        </Text>
        {status && <StatusChip {...status} />}
      </View>
      <Text variant="caption" tone="subtle">
        {subline}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { boxShadow: 'none' },
  content: { padding: spacing.md, borderRadius: radius.card - 1 }, // the keyboard's frame follows the card's corners
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  centred: { alignItems: 'center' },
  texts: { flex: 1, gap: 3 },
  // A long status, or a large one, stands below the title instead of squeezing it.
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    columnGap: 10,
    rowGap: spacing.xs,
  },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: '50%' },
  // Two long texts, or large ones, stand below each other.
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    rowGap: spacing.xs,
    marginTop: 14,
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: colors.borderSoft,
  },
  footerEnd: { marginStart: 'auto' },
});
