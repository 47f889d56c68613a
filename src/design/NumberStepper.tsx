import { StyleSheet } from 'react-native';

import { BaseStepper, type NumberStepperProps, type StepperLook } from './base/BaseStepper';
import { Text } from './Text';
import { colors, controlHeight, radius, spacing } from './tokens';

export const NumberStepper = ({ suffix, variant = 'standalone', ...stepper }: NumberStepperProps) => (
  <BaseStepper {...stepper} look={looks[variant]}>
    <Text variant="titleSm" align="center" style={styles[variant]}>
      {stepper.value}
      {suffix ? (
        <Text variant="bodySm" tone="subtle">
          {` ${suffix}`}
        </Text>
      ) : null}
    </Text>
  </BaseStepper>
);

const glyphs = { glyphSize: 17, glyphColor: colors.primary };

const looks: Record<'standalone' | 'inline', StepperLook> = {
  standalone: {
    ...glyphs,
    plusGlyphColor: colors.primary,
    row: {
      height: controlHeight.xl,
      paddingHorizontal: spacing.sm,
      backgroundColor: colors.surface,
      borderWidth: 1,
      borderColor: colors.borderStrong,
      borderRadius: radius.lg,
    },
    button: { width: 34, height: 34, borderRadius: radius.control, backgroundColor: colors.leaf },
  },
  inline: {
    ...glyphs,
    plusGlyphColor: colors.white,
    row: { height: 36, gap: 12, flexGrow: 0 },
    button: {
      width: 38,
      height: 38,
      borderRadius: radius.control,
      backgroundColor: colors.surface,
      borderWidth: 1,
      borderColor: colors.borderControl,
    },
    plus: { backgroundColor: colors.primary, borderColor: colors.primary },
  },
};

const styles = StyleSheet.create({
  standalone: { flex: 1 },
  inline: { minWidth: 16 },
});
