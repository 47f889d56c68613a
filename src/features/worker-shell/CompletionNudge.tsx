import { StyleSheet, View } from 'react-native';

import { Button } from '@/design/Button';
import { Card } from '@/design/Card';
import { Text } from '@/design/Text';
import { spacing } from '@/design/tokens';
import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

interface CompletionNudgeProps {
  /** 0 to 100. */
  percent: number;
  /** What to add next, in the server's words. */
  suggestion?: string;
  onPress: () => void;
}

/** Asks a job seeker to finish the profile, until it is complete. */
export function CompletionNudge({ percent, suggestion, onPress }: CompletionNudgeProps) {
  const t = useTranslate();
  const done = Math.round(percent);
  if (done >= 100) return null;
  return (
    <Card style={styles.card}>
      <View style={styles.ends}>
        <Text variant="titleSm" style={styles.shrinking}>
          {t('dashboard.nudge.title')}
        </Text>
        <Text variant="numericSm" tone="accent">{`${done}%`}</Text>
      </View>
      <designV1.ProgressBar value={done / 100} height={8} tone="accent" />
      <Text variant="caption" tone="subtle">
        {suggestion || t('dashboard.nudge.body')}
      </Text>
      <Button label={t('dashboard.nudge.action')} onPress={onPress} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  shrinking: { flexShrink: 1 },
});
