import { StyleSheet, type ViewStyle } from 'react-native';

import { Icon, type IconName } from './Icon';
import { Touchable, type TouchableProps } from './Touchable';
import { colors, radius, shadows, tints } from './tokens';

export interface IconButtonProps extends Omit<TouchableProps, 'label' | 'children'> {
  name: IconName;
  /** A glyph says nothing to those who can't see it. */
  accessibilityLabel: string;
  tone?: keyof typeof tones;
  color?: string | null;
  size?: number;
  shape?: keyof typeof shapes;
}

export function IconButton({
  name,
  accessibilityLabel,
  tone = 'outline',
  color,
  size = 20,
  shape = 'rounded',
  disabled,
  style,
  ...press
}: IconButtonProps) {
  const { ink, ...look } = tones[tone];
  return (
    <Touchable
      {...press}
      label={accessibilityLabel}
      disabled={disabled}
      style={[styles.box, shapes[shape], look, disabled && styles.inactive, style]}
    >
      <Icon name={name} size={size} color={color ?? ink} />
    </Touchable>
  );
}

const tones = {
  outline: {
    backgroundColor: colors.surface,
    ink: colors.ink,
    borderColor: colors.borderStrong,
    borderWidth: 1,
  },
  soft: { backgroundColor: colors.surfaceMuted, ink: colors.primary },
  onDark: { backgroundColor: tints.onDark16, ink: colors.textInverse },
  floating: { backgroundColor: tints.onDark95, ink: colors.ink, ...shadows.floatingControl },
} satisfies Record<string, ViewStyle & { ink: string }>;

const shapes = {
  rounded: { borderRadius: radius.md },
  circle: { borderRadius: radius.pill },
};

const styles = StyleSheet.create({
  box: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  inactive: { opacity: 0.5 },
});
