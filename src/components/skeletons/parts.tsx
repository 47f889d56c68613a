import type { ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton, type IconButtonProps } from '@/design/IconButton';
import { Skeleton } from '@/design/Skeleton';
import { colors, radius, spacing, tints } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

// What the placeholders of lists and whole screens are built of.

/** The widths of a row's two lines. They change from row to row, so that a list does not look stamped. */
export const A = (row: number) => SKELETON_WIDTHS_A[row % 4]!;
export const B = (row: number) => SKELETON_WIDTHS_B[row % 4]!;
const SKELETON_WIDTHS_A = ['78%', '62%', '70%', '55%'] as const;
const SKELETON_WIDTHS_B = ['48%', '60%', '42%', '54%'] as const;

interface BarProps {
  w?: DimensionValue;
  h: number;
  r?: number;
  /** On a coloured surface. */
  dark?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const Bar = ({ w, h, r, dark, style }: BarProps) => (
  <Skeleton width={w} height={h} radius={r} style={[dark && styles.dark, style]} />
);
export const Circle = ({ size, dark }: { size: number; dark?: boolean }) => (
  <Bar w={size} h={size} r={size / 2} dark={dark} />
);
export const Pill = ({ h = 26, ...bar }: Omit<BarProps, 'h' | 'r'> & { h?: number }) => (
  <Bar {...bar} h={h} r={radius.pill} />
);

interface LinesProps {
  widths: readonly DimensionValue[];
  height?: number;
  gap?: number;
  dark?: boolean;
  centered?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Lines of text; in a row they fill the rest of it. */
export const Lines = ({ widths, height = 12, gap = 8, dark, centered, style }: LinesProps) => (
  <View style={[styles.fill, { gap }, centered && styles.centered, style]}>
    {widths.map((width, index) => (
      <Bar key={index} w={width} h={height} dark={dark} />
    ))}
  </View>
);

interface BoxProps {
  top?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Side by side; `top` is the space above. */
export const Row = ({ top, style, children }: BoxProps) => (
  <View style={[styles.row, { marginTop: top }, style]}>{children}</View>
);
/** The first item at one end, the last at the other. */
export const Split = ({ top, style, children }: BoxProps) => (
  <View style={[styles.split, { marginTop: top }, style]}>{children}</View>
);
/** The last line of a card, under a rule. */
export const RuledFooter = ({ children }: { children: ReactNode }) => (
  <Split style={styles.ruled}>{children}</Split>
);
export const Card = ({ style, children }: BoxProps) => <View style={[styles.card, style]}>{children}</View>;

interface BackProps {
  /** Leaves a screen that is still loading. */
  onBack?: () => void;
  backLabel?: string;
  tone?: IconButtonProps['tone'];
}

export function Back({ onBack, backLabel, tone }: BackProps) {
  const t = useTranslate();
  if (!onBack) return <Bar w={48} h={48} r={radius.md} dark={tone === 'onDark'} />;
  return (
    <IconButton
      name="arrow-left-linear"
      tone={tone}
      accessibilityLabel={backLabel ?? t('common.goBack')}
      onPress={onBack}
    />
  );
}

export const times = <Result,>(count: number, make: (index: number) => Result) =>
  Array.from({ length: Math.max(0, count) }, (_, index) => make(index));

const styles = StyleSheet.create({
  dark: { backgroundColor: tints.onDark16 },
  fill: { flexGrow: 1, flexShrink: 1 },
  centered: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  split: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
  },
  ruled: {
    minHeight: 33, // a rule, and a line of text below it
    marginTop: 14,
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: colors.borderSoft,
  },
  card: {
    padding: spacing.md,
    borderWidth: 1,
    borderColor: colors.borderCard,
    borderRadius: radius.card,
    backgroundColor: colors.surface,
  },
});
