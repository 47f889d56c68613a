import { Image } from 'expo-image';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { PortfolioItem } from '@/core/worker/records';
import { Card } from '@/design/Card';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { colors, radius, spacing, tints } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

/** A local worker's jobs, each before and after the work. */
export function PortfolioGrid({ items }: { items: readonly PortfolioItem[] }) {
  const t = useTranslate();
  if (!items.length)
    return (
      <Card style={styles.empty}>
        <Icon name="camera-add-bold" size={24} color={colors.primary} />
        <Text variant="caption" tone="muted" style={styles.fill}>
          {t('worker.portfolio.empty')}
        </Text>
      </Card>
    );
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {items.map(({ id, title, photos: [before, after = before] }) => (
        <View key={id} style={styles.item}>
          <View style={styles.pair}>
            <Half side="before" photo={before} />
            <Half side="after" photo={after} />
          </View>
          <Text variant="caption" tone="muted" numberOfLines={1}>
            {title}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
}

function Half({ side, photo }: { side: 'before' | 'after'; photo?: string }) {
  const t = useTranslate();
  return (
    <View style={[styles.half, styles[side]]}>
      {photo ? (
        <Image source={photo} contentFit="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <Icon name="camera-bold" size={20} color={colors.textFaint} />
      )}
      <View style={[styles.label, labelCorners[side]]}>
        <Text variant="tab" tone={side === 'before' ? 'subtle' : 'success'} uppercase numberOfLines={1}>
          {t(`worker.portfolio.${side}`)}
        </Text>
      </View>
    </View>
  );
}

const labelCorners = StyleSheet.create({ before: { left: 5 }, after: { right: 5 } });

const styles = StyleSheet.create({
  empty: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm + 4 },
  fill: { flex: 1 },
  strip: { gap: 10 },
  item: { width: 150, gap: 6 },
  pair: { flexDirection: 'row', gap: 3 },
  half: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    height: 96,
    backgroundColor: tints.primary10,
  },
  before: { borderTopLeftRadius: radius.control, borderBottomLeftRadius: radius.control },
  after: { borderTopRightRadius: radius.control, borderBottomRightRadius: radius.control },
  label: {
    position: 'absolute',
    top: 5,
    maxWidth: '86%',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: radius.pill,
    backgroundColor: colors.surface,
  },
});
