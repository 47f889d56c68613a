import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '../Touchable';

export interface ChoiceButtonProps {
  label: string;
  selected: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

interface BaseChoiceButtonProps extends Omit<ChoiceButtonProps, 'label'> {
  look: { button: ViewStyle; selected: ViewStyle };
  /** The label, as the kit writes it. */
  children: ReactNode;
}

/** One of a row of equal toggles, in both kits. */
export const BaseChoiceButton = ({ selected, look, style, ...button }: BaseChoiceButtonProps) => (
  <Touchable
    {...button}
    accessibilityRole="checkbox"
    label={null}
    aria-checked={selected}
    pressedOpacity={0.72}
    hitSlop={{ top: 4, bottom: 4 }}
    style={[styles.button, look.button, selected && look.selected, style]}
  />
);

const styles = StyleSheet.create({
  button: { flex: 1, minWidth: 0, alignItems: 'center', justifyContent: 'center' },
});
