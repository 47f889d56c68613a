import { StyleSheet } from 'react-native';

import { colors, radius, spacing } from '@/design/tokens';

/** The frame of a booking and of the steps that end it. Their placeholders share it. */
export const bookingPage = StyleSheet.create({
  page: { gap: 0, padding: 0 },
  panel: {
    overflow: 'hidden',
    gap: spacing.md,
    paddingHorizontal: 20,
    paddingBottom: spacing.lg,
    borderBottomLeftRadius: radius.heroXl,
    borderBottomRightRadius: radius.heroXl,
    backgroundColor: colors.primary,
  },
  body: { gap: spacing.sm + 4, padding: 20 },
  /** Below the header of a screen that ends the booking. */
  step: {
    flexGrow: 1,
    gap: 14,
    paddingHorizontal: 20,
    paddingTop: spacing.md,
    paddingBottom: spacing.lg,
  },
});
