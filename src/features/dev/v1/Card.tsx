import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { PressableBox } from '@/design/PressableBox';
import { colors, radius, shadows, spacing } from '@/design/v1';

interface CardProps {
  children?: ReactNode;
  variant?: keyof typeof variants;
  padded?: boolean;
  dimmed?: boolean;
  /** Makes the whole card one button. */
  onPress?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

export function Card({
  children,
  variant = 'raised',
  padded = true,
  dimmed = false,
  onPress,
  accessibilityLabel,
  style,
}: CardProps) {
  const look = [styles.card, variants[variant], padded && styles.padded, dimmed && styles.dimmed, style];
  return (
    <PressableBox label={accessibilityLabel ?? null} onPress={onPress} style={look}>
      {children}
    </PressableBox>
  );
}

const flat = { backgroundColor: colors.surface, borderColor: colors.borderCard, borderWidth: 1 };

const variants = {
  raised: { ...flat, ...shadows.card },
  flat,
  sunken: { backgroundColor: colors.neutral100 },
};

const styles = StyleSheet.create({
  card: { borderRadius: radius.card },
  padded: { padding: spacing.md - 1 },
  dimmed: { opacity: 0.72 },
});
