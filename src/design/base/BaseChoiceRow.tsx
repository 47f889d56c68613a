import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '../Touchable';

interface BaseChoiceRowProps {
  role: 'checkbox' | 'radio';
  checked: boolean;
  onPress: () => void;
  accessibilityLabel?: string;
  disabled?: boolean;
  pressedOpacity?: number;
  /** The box or ring before the texts. */
  mark: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A mark and its texts, pressed as one: the checkboxes and radio rows of both kits. */
export const BaseChoiceRow = ({ role, checked, accessibilityLabel, mark, ...row }: BaseChoiceRowProps) => (
  <Touchable
    pressedOpacity={0.72}
    {...row}
    accessibilityRole={role}
    label={accessibilityLabel ?? null}
    aria-checked={checked}
    style={[styles.row, row.style]}
  >
    {mark}
    <View style={styles.texts}>{row.children}</View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  texts: { flex: 1 },
});
