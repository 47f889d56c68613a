import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BLOCK_TONES, type BlockTone } from './block-tones';
import { BlockEyebrow } from './BlockEyebrow';
import { BlockHeader, type BlockHeaderProps } from './BlockHeader';
import { Screen } from './Screen';
import { Squiggle } from './Squiggle';
import { Text } from './Text';
import { colors, radius, spacing } from './tokens';

interface HeadlineProps {
  title?: string;
  /** A second line of the title, in lime. */
  titleHighlight?: string;
  eyebrow?: string;
  /** Takes the eyebrow's place. */
  badge?: ReactNode;
  /** Beside the title, at its right. */
  aside?: ReactNode;
}

interface BlockScreenProps extends HeadlineProps, BlockHeaderProps {
  tone: BlockTone;
  subtitle?: ReactNode;
  /** Inside the block, below the subtitle. */
  hero?: ReactNode;
  /** Kept at the bottom of the sheet. */
  footer?: ReactNode;
  /** Deepens the block, for a sheet whose first piece is raised over it. */
  lap?: number;
  sheetStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A coloured block with the title, and a white sheet that rises over its edge and holds the form. */
export function BlockScreen({
  tone,
  title,
  titleHighlight,
  eyebrow,
  badge,
  aside,
  subtitle,
  hero,
  footer,
  lap = 0,
  sheetStyle,
  children,
  ...header
}: BlockScreenProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { background, body, squiggle, squiggleOpacity, statusBar } = BLOCK_TONES[tone];
  const depth = { paddingTop: top + spacing.sm + 4, paddingBottom: 26 + radius.sheet + lap };
  return (
    <Screen
      backgroundColor={colors.surface}
      safeAreaColor={background}
      safeAreaEdges={[]}
      statusBarStyle={statusBar}
      contentContainerStyle={styles.content}
    >
      <View style={[styles.overscroll, { backgroundColor: background }]} />
      <View style={[styles.block, { backgroundColor: background }, depth]}>
        <BlockHeader {...header} tone={tone} />
        <View>
          <Squiggle
            shape="shallow"
            placement="topRight"
            width={170}
            color={squiggle}
            opacity={squiggleOpacity}
            style={styles.wave}
          />
        </View>
        <Headline {...{ tone, title, titleHighlight, eyebrow, badge, aside }} />
        {typeof subtitle === 'string' ? (
          <Text style={[styles.subtitle, { color: body }]}>{subtitle}</Text>
        ) : (
          subtitle && <View style={styles.subtitle}>{subtitle}</View>
        )}
        {hero}
      </View>
      <View style={[styles.sheet, { paddingBottom: Math.max(bottom, spacing.md) + 14 }, sheetStyle]}>
        {children}
        {footer && (
          <>
            <View style={styles.spacer} />
            <View style={styles.footer}>{footer}</View>
          </>
        )}
      </View>
    </Screen>
  );
}

function Headline({
  tone,
  title,
  titleHighlight,
  eyebrow,
  badge,
  aside,
}: HeadlineProps & { tone: BlockTone }) {
  const { title: color, outline } = BLOCK_TONES[tone];
  const headline = (
    <View style={[styles.headline, aside ? styles.besideAside : styles.alone]}>
      {badge ?? (eyebrow ? <BlockEyebrow label={eyebrow} color={color} outline={outline} /> : null)}
      {title ? (
        <Text
          variant="displayLg"
          accessibilityRole="header"
          maxFontSizeMultiplier={aside ? 1.15 : undefined} // a long word would break in the middle
          style={[styles.title, { color }]}
        >
          {title}
          {titleHighlight ? (
            <Text variant="displayLg" accessibilityRole="text" style={{ color: colors.lime }}>
              {`\n${titleHighlight}`}
            </Text>
          ) : null}
        </Text>
      ) : null}
    </View>
  );
  if (!aside) return headline;
  return (
    <View style={[styles.withAside, styles.alone]}>
      {headline}
      {aside}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: 0, gap: 0 },
  // Pulled down past its top, the page goes on in the block's colour.
  overscroll: { position: 'absolute', top: -1000, left: 0, right: 0, height: 1000 },
  block: { overflow: 'hidden', paddingHorizontal: 22 },
  wave: { top: -8, right: -52 }, // between the header and the title, so that it runs through neither
  headline: { alignItems: 'flex-start' },
  alone: { marginTop: spacing.lg },
  besideAside: { flex: 1 },
  withAside: { flexDirection: 'row', alignItems: 'flex-end', gap: 14 },
  title: { marginTop: 14 },
  subtitle: { marginTop: 10 },
  sheet: {
    flexGrow: 1,
    gap: 10,
    marginTop: -radius.sheet,
    paddingHorizontal: 20,
    paddingTop: spacing.lg,
    backgroundColor: colors.surface,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
  },
  spacer: { flexGrow: 1, minHeight: spacing.md },
  footer: { gap: spacing.xs },
});
