import { StyleSheet } from 'react-native';

import { BaseStepper, type NumberStepperProps, type StepperLook } from '../base/BaseStepper';
import { Text } from './Text';
import { colors, controlHeight, radius, spacing } from './tokens';

export const NumberStepper = ({ suffix, variant = 'standalone', ...stepper }: NumberStepperProps) => (
  <BaseStepper {...stepper} look={looks[variant]}>
    <Text variant="title" align="center" style={styles[variant]}>
      {stepper.value}
      {suffix ? (
        <Text variant="bodySm" tone="subtle">
          {` ${suffix}`}
        </Text>
      ) : null}
    </Text>
  </BaseStepper>
);

const glyphs = { glyphSize: 16, glyphColor: colors.primary };

const looks: Record<'standalone' | 'inline', StepperLook> = {
  standalone: {
    ...glyphs,
    plusGlyphColor: colors.primary,
    row: {
      height: controlHeight.lg,
      paddingHorizontal: spacing.sm,
      backgroundColor: colors.surface,
      borderWidth: 1.5,
      borderColor: colors.border,
      borderRadius: radius.md,
    },
    button: { width: 34, height: 34, borderRadius: 10, backgroundColor: colors.primarySoft },
  },
  inline: {
    ...glyphs,
    plusGlyphColor: colors.white,
    row: { height: 36, gap: 12, flexGrow: 0 },
    button: {
      width: 36,
      height: 36,
      borderRadius: 10,
      backgroundColor: colors.surface,
      borderWidth: 1,
      borderColor: colors.border,
    },
    plus: { backgroundColor: colors.primary, borderColor: colors.primary },
  },
};

const styles = StyleSheet.create({
  standalone: { flex: 1 },
  inline: { minWidth: 16 },
});
