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
  const { overallPercentage, sections, level } = strength;
  const percentage = Math.round(overallPercentage);
  const missing = sections.filter(({ isComplete }) => !isComplete).map(({ key }) => key);
  const section = missing.find(isKnown);
  const isComplete = !section && percentage >= 100;
  return (
    <Card accessibilityLabel={t('worker.strength.title')} onPress={onPress} style={styles.card}>
      <View style={styles.ends}>
        <Text variant="titleSm" style={styles.shrinking}>
          {t('worker.strength.title')}
        </Text>
        <Text variant="numericSm">{`${percentage}%`}</Text>
      </View>
      <designV1.ProgressBar value={overallPercentage / 100} height={10} />
      <View style={styles.ends}>
        <Text variant="caption" tone="subtle" style={styles.shrinking}>
          {section && <Prompt section={section} level={level} />}
          {isComplete && t('worker.strength.complete')}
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

function Prompt({ section: key, level }: { section: Section; level?: StrengthLevel }) {
  const t = useTranslate();
  const section = t(`worker.strength.sections.${key}`);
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
const SECTIONS = ['IDENTITY_AND_STORY', 'SERVICES', 'REACH', 'PROMOTION'] as const;
type Section = (typeof SECTIONS)[number];
/** A newer server may have more. */
const isKnown = (key: string): key is Section => SECTIONS.includes(key as Section);

const styles = StyleSheet.create({
  card: { gap: 12 },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  shrinking: { flexShrink: 1 },
  whole: { flexShrink: 0 },
});
