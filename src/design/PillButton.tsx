import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { ButtonProps } from './Button';
import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { colors, controlHeight, ctaToken, radius, spacing } from './tokens';

export type PillTone = keyof typeof tones;

export interface PillButtonProps extends Omit<ButtonProps, 'variant' | 'size' | 'fullWidth'> {
  tone?: PillTone;
}

/** The main call to action of a screen: its label at one end, a round token at the other. */
export function PillButton({
  label,
  tone = 'ink',
  icon = 'arrow-right-linear',
  loading = false,
  disabled,
  accessibilityLabel = label,
  style,
  ...press
}: PillButtonProps) {
  const { bar, token, ink } = tones[tone];
  const inactive = disabled || loading;
  return (
    <Touchable
      aria-busy={loading}
      {...press}
      label={accessibilityLabel}
      disabled={inactive}
      style={[styles.bar, { backgroundColor: bar }, inactive && styles.inactive, style]}
    >
      <Text variant="buttonLg" tone="inverse" style={styles.label}>
        {label}
      </Text>
      <View style={[styles.token, { backgroundColor: token }]}>
        {loading ? <ActivityIndicator size="small" color={ink} /> : <Icon name={icon} color={ink} />}
      </View>
    </Touchable>
  );
}

const tones = {
  ink: { bar: colors.ink, token: colors.white, ink: colors.ink },
  inkLime: { bar: colors.ink, token: colors.lime, ink: colors.ink },
  inkAccent: { bar: colors.ink, token: colors.accent, ink: colors.ink },
  inkSky: { bar: colors.ink, token: colors.sky, ink: colors.ink },
  primary: { bar: colors.primary, token: colors.white, ink: colors.primary },
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    minHeight: controlHeight.cta,
    borderRadius: radius.pill,
    paddingStart: spacing.lg,
    paddingEnd: ctaToken.inset,
    paddingVertical: spacing.xs,
  },
  inactive: { opacity: 0.5 },
  label: { flexShrink: 1, paddingVertical: spacing.xs },
  token: {
    width: ctaToken.size,
    height: ctaToken.size,
    borderRadius: ctaToken.size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
