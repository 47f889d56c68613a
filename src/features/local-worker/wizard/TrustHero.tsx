import { StyleSheet, View } from 'react-native';

import { Text } from '@/design/Text';
import { colors, radius, tints } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

interface TrustHeroProps {
  /** In percent; without a value there is none yet. */
  strength?: number;
  done: number;
  total: number;
}

/** How complete the profile is, and how much of it can be trusted. */
export function TrustHero({ strength, done, total }: TrustHeroProps) {
  const t = useTranslate();
  return (
    <View style={styles.tiles}>
      <View style={[styles.tile, styles.strength]}>
        <Text variant="numericLg">{strength === undefined ? '—' : `${Math.round(strength)}%`}</Text>
        <Text variant="microStrong" style={styles.strengthCaption}>
          {t('localOnboarding.trust.strength')}
        </Text>
      </View>
      <View style={[styles.tile, styles.trust]}>
        <Text variant="numericLg" tone="inverse">
          {done}
          <Text variant="titleSm" style={styles.total}>
            {`/${total}`}
          </Text>
        </Text>
        <Text variant="microStrong" style={styles.trustCaption}>
          {t('localOnboarding.trust.stepsDone')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 10, marginTop: 18 },
  tile: { gap: 4, padding: 14, borderRadius: radius.card },
  strength: { flex: 1.3, backgroundColor: colors.lime },
  strengthCaption: { color: colors.limeInk },
  trust: { flex: 1, backgroundColor: tints.ink16 },
  total: { color: tints.onDark72 },
  trustCaption: { color: tints.onDark82 },
});
