import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

export interface DividerProps<Tone extends string> {
  /** Stands in the middle of the rule. */
  label?: string;
  tone?: Tone;
  spaced?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface BaseDividerProps extends Omit<DividerProps<never>, 'label' | 'tone'> {
  color: string;
  /** The label, as the kit writes it. */
  children?: ReactNode;
}

/** The thin rule of both kits. */
export function BaseDivider({ color, spaced = false, style, children }: BaseDividerProps) {
  const rule = [styles.rule, { backgroundColor: color }];
  const outer = [spaced && styles.spaced, style];
  if (!children) return <View style={[rule, outer]} />;
  return (
    <View style={[styles.row, outer]}>
      <View style={[rule, styles.half]} />
      {children}
      <View style={[rule, styles.half]} />
    </View>
  );
}

const styles = StyleSheet.create({
  rule: { height: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  half: { flex: 1 },
  spaced: { marginVertical: 16 },
});
