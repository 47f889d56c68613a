import { StyleSheet } from 'react-native';

import { colors, controlHeight, radius } from './tokens';

/** The two boxes that text fields and selects stand in, and what their states change: a later state wins. */
export const controlBox = StyleSheet.create({
  outline: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: controlHeight.xl,
    paddingHorizontal: 15,
    backgroundColor: colors.surface,
    borderWidth: 1,
    borderColor: colors.borderStrong,
    borderRadius: radius.lg,
  },
  filled: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 62,
    paddingHorizontal: 15,
    paddingTop: 9,
    paddingBottom: 11,
    backgroundColor: colors.surfaceSubtle,
    borderWidth: 1.5,
    borderColor: 'transparent',
    borderRadius: radius.card,
  },
  /** Beside what leads and trails a filled box. */
  filledColumn: { flex: 1, minWidth: 0 },
  /** A chosen value of two lines stays clear of the frame. */
  outlineColumn: { flex: 1, minWidth: 0, paddingVertical: 8 },
  hasText: { borderWidth: 1.5, borderColor: colors.primary },
  focused: { backgroundColor: colors.surface, borderColor: colors.primary },
  error: { borderWidth: 1.5, borderColor: colors.errorInk },
});
