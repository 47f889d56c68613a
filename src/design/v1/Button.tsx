import { ActivityIndicator, StyleSheet, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '../Icon';
import { Touchable, type TouchableProps } from '../Touchable';
import { Text } from './Text';
import { colors, controlHeight, radius, spacing, tints } from './tokens';

interface ButtonProps extends Omit<TouchableProps, 'label' | 'children'> {
  label: string;
  variant?: keyof typeof variants;
  size?: keyof typeof sizes;
  iconLeft?: IconName;
  iconRight?: IconName;
  loading?: boolean;
  fullWidth?: boolean;
  /** Read in place of the label, where that alone doesn't tell what the button is about. */
  accessibilityLabel?: string;
}

export function Button({
  label,
  variant = 'primary',
  size = 'lg',
  iconLeft,
  iconRight,
  loading = false,
  fullWidth = true,
  disabled,
  accessibilityLabel = label,
  style,
  ...press
}: ButtonProps) {
  const { ink, ...look } = variants[variant];
  const { type, glyph, ...measures } = sizes[size];
  const inactive = disabled || loading;
  return (
    <Touchable
      pressedOpacity={0.72}
      aria-busy={loading}
      {...press}
      label={accessibilityLabel}
      disabled={inactive}
      style={[styles.base, look, measures, fullWidth && styles.fullWidth, inactive && styles.inactive, style]}
    >
      {loading ? (
        <ActivityIndicator size="small" color={ink} />
      ) : (
        <>
          {iconLeft && <Icon name={iconLeft} size={glyph} color={ink} />}
          <Text variant={type} align="center" style={[styles.label, { color: ink }]}>
            {label}
          </Text>
          {iconRight && <Icon name={iconRight} size={glyph} color={ink} />}
        </>
      )}
    </Touchable>
  );
}

const outlined = { backgroundColor: colors.surface, borderColor: colors.border, borderWidth: 1.5 };

const variants = {
  primary: { backgroundColor: colors.primary, ink: colors.textInverse },
  secondary: { ...outlined, borderColor: tints.primary30, ink: colors.primary },
  accent: { backgroundColor: colors.accent, ink: colors.text },
  success: { backgroundColor: colors.success, ink: colors.text },
  ghost: { ...outlined, ink: colors.textSubtle },
  danger: { ...outlined, ink: colors.errorInk },
  dangerLink: { backgroundColor: 'transparent', ink: colors.errorInk },
  link: { backgroundColor: 'transparent', ink: colors.textSubtle },
} satisfies Record<string, ViewStyle & { ink: string }>;

const touch = 48; // the least height that a finger hits for certain

const sizes = {
  sm: { minHeight: touch, borderRadius: 11, paddingHorizontal: spacing.md, type: 'buttonSm', glyph: 16 },
  md: { minHeight: touch, borderRadius: radius.control, paddingHorizontal: 18, type: 'buttonSm', glyph: 18 },
  lg: {
    minHeight: controlHeight.xl,
    borderRadius: 15,
    paddingHorizontal: spacing.lg,
    type: 'button',
    glyph: 20,
  },
} as const;

const styles = StyleSheet.create({
  base: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
  },
  // In a row too, where it shares the width with its neighbours.
  fullWidth: { alignSelf: 'stretch', width: '100%', flexShrink: 1 },
  inactive: { opacity: 0.45 },
  label: { flexShrink: 1 },
});
