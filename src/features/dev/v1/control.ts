import { useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';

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

/** Whether a field is being typed in; the caller's own handlers still run. */
export function useFocus({ onFocus, onBlur }: Pick<TextInputProps, 'onFocus' | 'onBlur'> = {}) {
  const [focused, setFocused] = useState(false);
  const handlers: Required<Pick<TextInputProps, 'onFocus' | 'onBlur'>> = {
    onFocus: (event) => {
      setFocused(true);
      onFocus?.(event);
    },
    onBlur: (event) => {
      setFocused(false);
      onBlur?.(event);
    },
  };
  return [focused, handlers] as const;
}
