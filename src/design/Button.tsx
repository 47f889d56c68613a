import { ActivityIndicator, StyleSheet, type ViewStyle } from 'react-native';

import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { Touchable, type TouchableProps } from './Touchable';
import { colors, controlHeight, radius, spacing, tints } from './tokens';

export interface ButtonProps extends Omit<TouchableProps, 'label' | 'children'> {
  label: string;
  variant?: keyof typeof variants;
  size?: keyof typeof sizes;
  icon?: IconName;
  loading?: boolean;
  fullWidth?: boolean;
  /** Read in place of the label, where that alone doesn't tell what the button is about. */
  accessibilityLabel?: string;
}

export function Button({
  label,
  variant = 'solid',
  size = 'md',
  icon,
  loading = false,
  fullWidth = false,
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
          {icon && <Icon name={icon} size={glyph} color={ink} />}
          <Text variant={type} align="center" style={[styles.label, { color: ink }]}>
            {label}
          </Text>
        </>
      )}
    </Touchable>
  );
}

interface Look extends ViewStyle {
  ink: string;
}
const outlined = { borderColor: colors.borderControl, borderWidth: 1.5 };

const variants = {
  solid: { backgroundColor: colors.ink, ink: colors.textInverse },
  primary: { backgroundColor: colors.primary, ink: colors.textInverse },
  outline: { backgroundColor: colors.surface, ink: colors.primary, ...outlined },
  ghost: { backgroundColor: 'transparent', ink: colors.textSubtle },
  outlineOnDark: {
    backgroundColor: 'transparent',
    ink: colors.textInverse,
    borderColor: tints.onDark30,
    borderWidth: 1,
  },
  danger: { backgroundColor: colors.surface, ink: colors.errorInk, ...outlined },
  dangerGhost: { backgroundColor: 'transparent', ink: colors.errorInkStrong },
  soft: { backgroundColor: colors.surfaceMuted, ink: colors.ink },
} satisfies Record<string, Look>;

const touch = 48; // the least height that a finger hits for certain

const sizes = {
  sm: { minHeight: touch, paddingHorizontal: spacing.md, type: 'buttonSm', glyph: 16 },
  md: { minHeight: touch, paddingHorizontal: spacing.md + spacing.xs, type: 'button', glyph: 18 },
  lg: { minHeight: controlHeight.lg, paddingHorizontal: spacing.lg, type: 'button', glyph: 18 },
} as const;

const styles = StyleSheet.create({
  base: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    borderRadius: radius.pill,
    paddingVertical: spacing.xs,
  },
  fullWidth: { alignSelf: 'stretch' },
  inactive: { opacity: 0.5 },
  label: { flexShrink: 1 },
});
