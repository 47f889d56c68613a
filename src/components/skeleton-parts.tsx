import type { ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton, type IconButtonProps } from '@/design/IconButton';
import { Skeleton } from '@/design/Skeleton';
import { Squiggle } from '@/design/Squiggle';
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

interface HeroCardSkeletonProps {
  tone?: 'primary' | 'accent' | 'sky';
  /** It will end in a button. */
  action?: boolean;
}

/** The card that leads a page. */
export const HeroCardSkeleton = ({ tone = 'primary', action = false }: HeroCardSkeletonProps) => {
  const dark = tone === 'primary';
  return (
    <View style={[styles.heroCard, { backgroundColor: colors[tone] }]}>
      <Pill w={104} h={24} dark={dark} />
      <Lines widths={['88%', '56%']} height={24} gap={10} dark={dark} style={{ marginTop: 18 }} />
      <Lines
        widths={['84%', '52%']}
        height={12}
        gap={9}
        dark={dark}
        style={{ marginTop: 16, marginBottom: 4, opacity: 0.6 }}
      />
      {action && <Pill w={170} h={52} dark={dark} style={{ marginTop: 16 }} />}
    </View>
  );
};

/** The card that leads a list of jobs. */
export const FeatureCard = () => (
  <View style={styles.feature}>
    <Squiggle shape="shallow" placement="topRight" width={220} />
    <Split>
      <Circle size={50} dark />
      <Pill w={64} dark />
    </Split>
    <Lines widths={['82%', '50%']} height={20} dark style={{ marginTop: 16 }} />
    <Bar w="58%" h={12} dark style={{ marginTop: 10 }} />
    <Split top={18}>
      <Bar w={110} h={18} dark />
      <Bar w={48} h={11} dark />
    </Split>
  </View>
);

export const DetailCard = ({ lines }: { lines: readonly DimensionValue[] }) => (
  <Card>
    <Split>
      <Bar w="32%" h={10} />
      <Pill w={64} h={22} />
    </Split>
    <Lines widths={lines} style={{ marginTop: 14 }} />
  </Card>
);

export const PreferenceRows = ({ count }: { count: number }) => (
  <Card style={styles.group}>
    {times(count, (row) => (
      <Row key={row} style={[styles.preference, row > 0 && styles.rule]}>
        <Lines widths={[B(row), A(row), B(row + 1)]} />
        <Pill w={48} h={28} />
      </Row>
    ))}
  </Card>
);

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
  rule: { borderTopWidth: 1, borderColor: colors.borderSoft },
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
  group: { paddingVertical: 4 },
  preference: { paddingVertical: 14 },
  heroCard: { overflow: 'hidden', paddingHorizontal: 22, paddingVertical: 24, borderRadius: radius.heroXl },
  feature: { overflow: 'hidden', padding: 20, borderRadius: radius.hero, backgroundColor: colors.primary },
});
