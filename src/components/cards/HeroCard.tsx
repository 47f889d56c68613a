import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '@/design/Icon';
import { PressableBox } from '@/design/PressableBox';
import { Squiggle, type SquigglePlacement } from '@/design/Squiggle';
import { Text } from '@/design/Text';
import { colors, radius, spacing, tints } from '@/design/tokens';
import type { TypeVariant } from '@/design/typography';

export interface HeroCardProps {
  tone?: keyof typeof tones;
  /** Above the eyebrow. */
  leading?: ReactNode;
  eyebrow?: string;
  /** Colour of a dot before the eyebrow. */
  eyebrowDot?: string;
  headline: string;
  headlineVariant?: TypeVariant;
  /** Goes on right after the headline's last character: a blank or line break between them ends the headline. */
  headlineHighlight?: string;
  caption?: string;
  slot?: ReactNode;
  children?: ReactNode;
  /** Ends the card with a pill that shows what a press does. */
  actionLabel?: string;
  actionIcon?: IconName;
  onPress?: () => void;
  accessibilityLabel?: string;
  squigglePlacement?: SquigglePlacement;
  style?: StyleProp<ViewStyle>;
}

/** The big card that leads a page. With `onPress` all of it is one button. */
export function HeroCard({
  tone = 'primary',
  onPress,
  accessibilityLabel,
  style,
  ...content
}: HeroCardProps) {
  return (
    <PressableBox
      label={accessibilityLabel ?? content.headline}
      pressedOpacity={0.92}
      onPress={onPress}
      style={[styles.card, { backgroundColor: tones[tone].background }, style]}
    >
      <Content tone={tones[tone]} {...content} />
    </PressableBox>
  );
}

interface ContentProps extends Omit<HeroCardProps, 'tone' | 'onPress' | 'accessibilityLabel' | 'style'> {
  tone: Tone;
}

function Content({
  tone,
  leading,
  eyebrow,
  eyebrowDot,
  headlineVariant = 'display',
  ...content
}: ContentProps) {
  const { headline, headlineHighlight, caption, slot, children, actionLabel, actionIcon } = content;
  // A picture or a button leaves the wave room. Without them it stays above the headline, clear of the small texts.
  // A bare headline leaves none.
  const wave =
    leading || actionLabel || !caption
      ? { width: 240, placement: content.squigglePlacement }
      : ({ shape: 'shallow', width: 160, placement: 'topRight' } as const);
  return (
    <>
      {(leading || eyebrow) && <Squiggle color={tone.squiggle} opacity={tone.squiggleOpacity} {...wave} />}
      {leading}
      {eyebrow && (
        <View style={[styles.eyebrow, { borderColor: tone.ring }]}>
          {eyebrowDot && <View style={[styles.dot, { backgroundColor: eyebrowDot }]} />}
          <Text variant="overlineWide" uppercase style={{ color: tone.title }}>
            {eyebrow}
          </Text>
        </View>
      )}
      <Text
        variant={headlineVariant}
        style={[{ color: tone.title }, Boolean(leading || eyebrow) && styles.headline]}
      >
        {headline}
        {headlineHighlight && (
          <Text variant={headlineVariant} accessibilityRole="none" style={{ color: colors.lime }}>
            {headlineHighlight}
          </Text>
        )}
      </Text>
      {caption && <Text style={[styles.caption, { color: tone.body }]}>{caption}</Text>}
      {slot}
      {children}
      {actionLabel && <ActionPill label={actionLabel} icon={actionIcon} />}
    </>
  );
}

function ActionPill({ label, icon = 'arrow-right-linear' }: { label: string; icon?: IconName }) {
  return (
    <View style={styles.action}>
      <Text variant="titleSm" tone="inverse" style={styles.actionLabel}>
        {label}
      </Text>
      <View style={styles.disc}>
        <Icon name={icon} color={colors.ink} />
      </View>
    </View>
  );
}

interface Tone {
  background: string;
  title: string;
  body: string;
  ring: string;
  squiggle: string;
  squiggleOpacity: number;
}

const tones = {
  primary: {
    background: colors.primary,
    title: colors.textInverse,
    body: tints.onDark82,
    ring: tints.onDark40,
    squiggle: colors.squiggle,
    squiggleOpacity: 0.55,
  },
  accent: {
    background: colors.accent,
    title: colors.ink,
    body: colors.accentInk,
    ring: tints.ink30,
    squiggle: colors.accentSquiggle,
    squiggleOpacity: 0.6,
  },
  sky: {
    background: colors.sky,
    title: colors.ink,
    body: colors.skyInk,
    ring: tints.ink30,
    squiggle: colors.white,
    squiggleOpacity: 0.7,
  },
} satisfies Record<string, Tone>;

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    paddingHorizontal: spacing.lg - 2,
    paddingVertical: spacing.lg,
    borderRadius: radius.heroXl,
  },
  eyebrow: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 7,
    marginBottom: 'auto', // a card with a least height keeps its headline at the bottom
    paddingHorizontal: spacing.sm + spacing.xs,
    paddingVertical: 5,
    borderWidth: 1.5,
    borderRadius: radius.pill,
  },
  dot: { width: 7, height: 7, borderRadius: 4 },
  headline: { marginTop: spacing.md },
  caption: { marginTop: 10 },
  action: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: spacing.md - 2,
    marginTop: spacing.lg - 4,
    padding: 6,
    paddingStart: spacing.lg - 2,
    borderRadius: radius.pill,
    backgroundColor: colors.ink,
  },
  actionLabel: { flexShrink: 1 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
});
