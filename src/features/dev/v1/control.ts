import { StyleSheet } from 'react-native';

import { colors, controlHeight, radius, spacing, typography } from '@/design/v1';

/** The box that fields and selects stand in. */
export const control = StyleSheet.create({
  box: {
    paddingHorizontal: 14,
    backgroundColor: colors.surface,
    borderWidth: 1.5,
    borderColor: colors.border,
    borderRadius: radius.md,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, minHeight: controlHeight.lg },
  text: { ...typography.body, fontSize: 15, color: colors.text },
  focused: { borderColor: colors.primary },
  error: { borderColor: colors.error },
});
