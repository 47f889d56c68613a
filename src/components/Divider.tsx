import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/design/Text';
import { colors, spacing } from '@/design/tokens';

interface DividerProps {
  /** Stands in the middle of the rule. */
  label?: string;
  tone?: keyof typeof tones;
  spaced?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Divider({ label, tone = 'soft', spaced = false, style }: DividerProps) {
  const rule = [styles.rule, { backgroundColor: tones[tone] }];
  const outer = [spaced && styles.spaced, style];
  if (!label) return <View style={[rule, outer]} />;
  return (
    <View style={[styles.row, outer]}>
      <View style={[rule, styles.half]} />
      <Text variant="bodySm" tone="disabled">
        {label}
      </Text>
      <View style={[rule, styles.half]} />
    </View>
  );
}

const tones = { soft: colors.borderSoft, control: colors.borderControl };

const styles = StyleSheet.create({
  rule: { height: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm + 2 },
  half: { flex: 1 },
  spaced: { marginVertical: spacing.md },
});
