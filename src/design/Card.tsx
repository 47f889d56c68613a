import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { PressableBox } from './PressableBox';
import { colors, radius, shadows, spacing } from './tokens';

interface PlainCardProps {
  tone?: 'surface' | 'leaf' | 'muted' | 'subtle';
  /** Larger corners. */
  emphasis?: boolean;
  padded?: boolean;
  dimmed?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A card that can be pressed says what it is, or null where its texts do. */
type CardProps = PlainCardProps &
  (
    | { onPress?: undefined; accessibilityLabel?: null }
    | { onPress?: () => void; accessibilityLabel: string | null }
  );

export function Card({
  tone = 'surface',
  emphasis = false,
  padded = true,
  dimmed = false,
  onPress,
  accessibilityLabel,
  children,
  style,
}: CardProps) {
  const look = [
    styles.card,
    styles[tone],
    emphasis && styles.emphasis,
    padded && styles.padded,
    dimmed && styles.dimmed,
    style,
  ];
  return (
    <PressableBox label={accessibilityLabel ?? null} onPress={onPress} pressedOpacity={0.9} style={look}>
      {children}
    </PressableBox>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: radius.card },
  surface: {
    backgroundColor: colors.surface,
    borderWidth: 1,
    borderColor: colors.borderCard,
    ...shadows.card,
  },
  leaf: { backgroundColor: colors.leaf },
  muted: { backgroundColor: colors.surfaceMuted },
  subtle: { backgroundColor: colors.surfaceSubtle },
  emphasis: { borderRadius: radius.cardLg },
  padded: { padding: spacing.md },
  dimmed: { opacity: 0.7 },
});
