import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { clamp } from '../clamp';
import { colors } from './tokens';

interface ProgressBarProps {
  /** The fraction done. */
  value: number;
  height?: number;
  tone?: keyof typeof tones;
  style?: StyleProp<ViewStyle>;
}

export function ProgressBar({ value, height = 6, tone = 'primary', style }: ProgressBarProps) {
  const done = clamp(value, 0, 1);
  const shape = { height, borderRadius: height };
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(done * 100)}
      style={[styles.track, shape, style]}
    >
      <View style={[shape, { width: `${done * 100}%`, backgroundColor: tones[tone] }]} />
    </View>
  );
}

const tones = { primary: colors.primary, accent: colors.accent, success: colors.success };

const styles = StyleSheet.create({ track: { overflow: 'hidden', backgroundColor: colors.surfaceTrack } });
