import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from './Text';
import { colors, spacing } from './tokens';

interface DividerProps {
  /** Stands in the middle of the rule. */
  label?: string;
  tone?: keyof typeof tones;
  spaced?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Divider({ label, tone = 'default', spaced = false, style }: DividerProps) {
  const rule = [styles.rule, { backgroundColor: tones[tone] }];
  const outer = [spaced && styles.spaced, style];
  if (!label) return <View style={[rule, outer]} />;
  return (
    <View style={[styles.row, outer]}>
      <View style={[rule, styles.half]} />
      <Text variant="micro" tone="faint">
        {label}
      </Text>
      <View style={[rule, styles.half]} />
    </View>
  );
}

const tones = { default: colors.border, soft: colors.borderSoft };

const styles = StyleSheet.create({
  rule: { height: Math.max(1, StyleSheet.hairlineWidth) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm + 2 },
  half: { flex: 1 },
  spaced: { marginVertical: spacing.md },
});
