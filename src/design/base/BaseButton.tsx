import type { StyleProp, ViewStyle } from 'react-native';

import { Touchable, type TouchableProps } from '../Touchable';

export interface CommonButtonProps extends Omit<TouchableProps, 'label' | 'children'> {
  label: string;
  /** Read in place of the label, where that alone doesn't tell what the button is about. */
  accessibilityLabel?: string;
  /** Busy: it takes no presses and says so. */
  loading?: boolean;
}

interface BaseButtonProps extends CommonButtonProps {
  look: StyleProp<ViewStyle>;
  /** Its opacity while it takes no presses. */
  dimmed: number;
  children: TouchableProps['children'];
}

/** What can be pressed of every button with a text, in both kits. */
export function BaseButton({
  label,
  accessibilityLabel = label,
  loading = false,
  disabled,
  look,
  dimmed,
  style,
  ...press
}: BaseButtonProps) {
  const inactive = disabled || loading;
  return (
    <Touchable
      aria-busy={loading}
      {...press}
      label={accessibilityLabel}
      disabled={inactive}
      style={[look, inactive && { opacity: dimmed }, style]}
    />
  );
}
