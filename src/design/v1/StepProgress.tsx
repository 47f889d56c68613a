import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ProgressBar } from './ProgressBar';
import { Text } from './Text';
import { colors, radius, spacing } from './tokens';

interface StepProgressProps {
  step: number;
  total: number;
  variant?: 'bar' | 'segments';
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** How many of some steps are done. */
export const StepProgress = ({ step, total, variant = 'bar', label, style }: StepProgressProps) => (
  <View style={[styles.row, style]}>
    {variant === 'bar' ? (
      <ProgressBar value={total > 0 ? step / total : 0} style={styles.progress} />
    ) : (
      <View
        accessible
        accessibilityRole="progressbar"
        aria-valuemin={0}
        aria-valuemax={total}
        aria-valuenow={step}
        style={[styles.progress, styles.segments]}
      >
        {Array.from({ length: Math.max(total, 0) }, (_, index) => (
          <View key={index} style={[styles.segment, index < step && styles.done]} />
        ))}
      </View>
    )}
    <Text variant="label" tone="subtle">
      {label ?? `${step} / ${total}`}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  progress: { flex: 1 },
  segments: { flexDirection: 'row', gap: spacing.sm },
  segment: { flex: 1, height: 5, borderRadius: radius.pill, backgroundColor: colors.surfaceTrack },
  done: { backgroundColor: colors.primary },
});
