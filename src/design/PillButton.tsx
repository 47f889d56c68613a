import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { BaseButton, type CommonButtonProps } from './base/BaseButton';
import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { colors, controlHeight, ctaToken, radius, spacing } from './tokens';

export type PillTone = keyof typeof tones;

interface PillButtonProps extends CommonButtonProps {
  tone?: PillTone;
  icon?: IconName;
}

/** The main call to action of a screen: its label at one end, a round token at the other. */
export function PillButton({ tone = 'ink', icon = 'arrow-right-linear', ...button }: PillButtonProps) {
  const { bar, token, ink } = tones[tone];
  return (
    <BaseButton {...button} look={[styles.bar, { backgroundColor: bar }]} dimmed={0.5}>
      <Text variant="buttonLg" tone="inverse" style={styles.label}>
        {button.label}
      </Text>
      <View style={[styles.token, { backgroundColor: token }]}>
        {button.loading ? <ActivityIndicator size="small" color={ink} /> : <Icon name={icon} color={ink} />}
      </View>
    </BaseButton>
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
  label: { flexShrink: 1, paddingVertical: spacing.xs },
  token: {
    width: ctaToken.size,
    height: ctaToken.size,
    borderRadius: ctaToken.size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
