import { ActivityIndicator, StyleSheet, type ViewStyle } from 'react-native';

import { BaseButton, type CommonButtonProps } from './base/BaseButton';
import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { colors, controlHeight, radius, spacing, tints } from './tokens';

export interface ButtonProps extends CommonButtonProps {
  variant?: keyof typeof variants;
  size?: keyof typeof sizes;
  icon?: IconName;
  fullWidth?: boolean;
}

export function Button({ variant = 'solid', size = 'md', icon, fullWidth = false, ...button }: ButtonProps) {
  const { ink, ...look } = variants[variant];
  const { type, glyph, ...measures } = sizes[size];
  return (
    <BaseButton {...button} look={[styles.base, look, measures, fullWidth && styles.fullWidth]} dimmed={0.5}>
      {button.loading ? (
        <ActivityIndicator size="small" color={ink} />
      ) : (
        <>
          {icon && <Icon name={icon} size={glyph} color={ink} />}
          <Text variant={type} align="center" style={[styles.label, { color: ink }]}>
            {button.label}
          </Text>
        </>
      )}
    </BaseButton>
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
  label: { flexShrink: 1 },
});
