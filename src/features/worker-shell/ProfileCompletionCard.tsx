import { StyleSheet, View } from 'react-native';

import type { StrengthLevel, StrengthMetrics } from '@/core/worker/records';
import { Card } from '@/design/Card';
import { Text } from '@/design/Text';
import { spacing } from '@/design/tokens';
import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

interface ProfileCompletionCardProps {
  strength: StrengthMetrics;
  onPress: () => void;
}

/** How complete the worker's profile is, and what to add next. */
export function ProfileCompletionCard({ strength, onPress }: ProfileCompletionCardProps) {
  const t = useTranslate();
  const { overallPercentage, sections } = strength;
  const isComplete = sections.every((section) => section.isComplete);
  return (
    <Card accessibilityLabel={t('worker.strength.title')} onPress={onPress} style={styles.card}>
      <View style={styles.ends}>
        <Text variant="titleSm" style={styles.shrinking}>
          {t('worker.strength.title')}
        </Text>
        <Text variant="numericSm">{`${Math.round(overallPercentage)}%`}</Text>
      </View>
      <designV1.ProgressBar value={overallPercentage / 100} height={10} />
      <View style={styles.ends}>
        <Text variant="caption" tone="subtle" style={styles.shrinking}>
          <Prompt {...strength} />
        </Text>
        {!isComplete && (
          <Text variant="captionStrong" tone="accent" style={styles.whole}>
            {t('worker.strength.add')}
          </Text>
        )}
      </View>
    </Card>
  );
}

function Prompt({ sections, level }: StrengthMetrics) {
  const t = useTranslate();
  const missing = sections.find(({ isComplete }) => !isComplete);
  if (!missing) return t('worker.strength.complete');
  const section = t(`worker.strength.sections.${missing.key as Section}`);
  const next = levels[levels.indexOf(level!) + 1]; // an unknown level comes before the first
  if (!next) return t('worker.strength.roundOff', { section });
  return (
    <>
      {t('worker.strength.toReach', { section })}{' '}
      <Text variant="label">{t(`worker.strength.levels.${next}`)}</Text>
    </>
  );
}

const levels: StrengthLevel[] = ['BEGINNER', 'INTERMEDIATE', 'ADVANCED', 'ALL_STAR'];
type Section = 'IDENTITY_AND_STORY' | 'SERVICES' | 'REACH' | 'PROMOTION';

const styles = StyleSheet.create({
  card: { gap: 12 },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  shrinking: { flexShrink: 1 },
  whole: { flexShrink: 0 },
});
