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
  const covered = button.loading && styles.covered;
  return (
    <BaseButton {...button} look={[styles.base, look, measures, fullWidth && styles.fullWidth]} dimmed={0.5}>
      {icon && <Icon name={icon} size={glyph} color={ink} style={covered} />}
      <Text
        variant={type}
        align="center"
        aria-hidden={button.loading}
        style={[styles.label, { color: ink }, covered]}
      >
        {button.label}
      </Text>
      {button.loading && <ActivityIndicator size="small" color={ink} style={StyleSheet.absoluteFill} />}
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
  covered: { opacity: 0 }, // keeps its room: a narrower button would move its neighbours under the finger
});
