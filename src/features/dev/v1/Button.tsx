import { ActivityIndicator, StyleSheet, type ViewStyle } from 'react-native';

import { BaseButton, type CommonButtonProps } from '@/design/base/BaseButton';
import { Icon, type IconName } from '@/design/Icon';
import * as designV1 from '@/design/v1';

const { colors, controlHeight, radius, spacing, tints } = designV1;

interface ButtonProps extends CommonButtonProps {
  variant?: keyof typeof variants;
  size?: keyof typeof sizes;
  iconLeft?: IconName;
  iconRight?: IconName;
  fullWidth?: boolean;
}

export function Button({
  variant = 'primary',
  size = 'lg',
  iconLeft,
  iconRight,
  fullWidth = true,
  ...button
}: ButtonProps) {
  const { ink, ...look } = variants[variant];
  const { type, glyph, ...measures } = sizes[size];
  return (
    <BaseButton
      pressedOpacity={0.72}
      {...button}
      look={[styles.base, look, measures, fullWidth && styles.fullWidth]}
      dimmed={0.45}
    >
      {button.loading ? (
        <ActivityIndicator size="small" color={ink} />
      ) : (
        <>
          {iconLeft && <Icon name={iconLeft} size={glyph} color={ink} />}
          <designV1.Text variant={type} align="center" style={[styles.label, { color: ink }]}>
            {button.label}
          </designV1.Text>
          {iconRight && <Icon name={iconRight} size={glyph} color={ink} />}
        </>
      )}
    </BaseButton>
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
  label: { flexShrink: 1 },
});
