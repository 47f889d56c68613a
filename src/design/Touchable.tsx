import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children' | 'accessibilityLabel'> {
  /** What assistive technology reads; null where the text inside speaks for itself. */
  label: string | null;
  style?: StyleProp<ViewStyle>;
  pressedOpacity?: number;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** Anything that can be pressed and is no ready-made control: a row, a card, a tile. */
export function Touchable({ label, style, pressedOpacity = 0.85, disabled, ...press }: TouchableProps) {
  return (
    <Pressable
      accessibilityRole="button"
      {...press}
      accessibilityLabel={label ?? undefined}
      disabled={disabled}
      style={({ pressed }) => [style, pressed && !disabled && { opacity: pressedOpacity }]}
    />
  );
}
