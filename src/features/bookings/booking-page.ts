import { StyleSheet } from 'react-native';

import { colors, radius, spacing } from '@/design/tokens';

/** The frame that a booking shares with its placeholder. */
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
});
