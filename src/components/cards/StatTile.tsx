import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/design/Icon';
import { PressableBox } from '@/design/PressableBox';
import { Text } from '@/design/Text';
import { colors, radius, spacing } from '@/design/tokens';
import { typography } from '@/design/typography';

interface StatTileProps {
  label: string;
  /** Null: there is no value yet. */
  value: string | number | null;
  caption?: string;
  /** Takes the caption's place while there is no value. */
  emptyCaption?: string;
  /** A short note of a change, beside the value. */
  delta?: string;
  /** Shows that a press leads somewhere. */
  linked?: boolean;
  tone?: keyof typeof tones;
  /** For three in a row, where longer languages need the room. */
  compact?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One figure. In a row the tiles share the width equally. */
export function StatTile({
  label,
  value,
  caption,
  emptyCaption,
  delta,
  linked = false,
  tone = 'subtle',
  compact = false,
  onPress,
  style,
}: StatTileProps) {
  const ink = tones[tone];
  const frame = [styles.tile, { backgroundColor: ink.background }, compact && styles.compact, style];
  const note = value === null ? emptyCaption : caption;
  const { width, fontScale } = useWindowDimensions();
  const hasArrow = linked && onPress !== undefined && width >= roomForArrow(fontScale);
  const twoLines = 2 * typography.microStrong.lineHeight * fontScale;
  const [emptyHeight, setEmptyHeight] = useState(0);
  return (
    <PressableBox label={null} pressedOpacity={0.9} onPress={onPress} style={frame}>
      <Text
        variant={compact ? 'microStrong' : 'captionStrong'}
        numberOfLines={3}
        style={[{ color: ink.label }, hasArrow && styles.besideArrow, compact && { minHeight: twoLines }]}
      >
        {label}
      </Text>
      <View style={[styles.value, compact && styles.near]}>
        <Text variant={compact ? 'title' : 'statLg'} tone={value === null ? 'disabled' : 'default'}>
          {value ?? '—'}
        </Text>
        {value !== null && delta && (
          <Text variant="nano" tone="success">
            {delta}
          </Text>
        )}
      </View>
      {note && (
        <Text
          variant="micro"
          maxFontSizeMultiplier={compact ? 1.2 : undefined}
          onLayout={({ nativeEvent }) => value === null && setEmptyHeight(nativeEvent.layout.height)}
          // What lies below the tile stays where it is when the value comes: most notes take two lines, some more.
          style={[
            styles.note,
            { color: ink.caption },
            !compact && { minHeight: Math.max(twoLines, emptyHeight) },
          ]}
        >
          {note}
        </Text>
      )}
      {hasArrow && (
        <View style={styles.arrow}>
          <Icon name="arrow-right-up-linear" size={17} color={colors.textInverse} />
        </View>
      )}
    </PressableBox>
  );
}

/** On a narrower phone it would break the longest word beside it: 80 points of normal text in half of the width. */
const roomForArrow = (fontScale: number) => 180 + 160 * fontScale;

const tones = {
  subtle: { background: colors.surfaceSubtle, label: colors.textSubtle, caption: colors.textSubtle },
  leaf: { background: colors.leaf, label: colors.leafInk, caption: colors.leafInkSoft },
  accent: { background: colors.accent, label: colors.accentInk, caption: colors.accentInkSoft },
  lime: { background: colors.lime, label: colors.limeInk, caption: colors.limeInk },
};

const styles = StyleSheet.create({
  tile: { flex: 1, padding: spacing.md + 2, borderRadius: radius.cardLg },
  compact: { padding: 12 },
  near: { marginTop: 6 },
  besideArrow: { marginEnd: 28 },
  value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6, marginTop: 10 },
  note: { marginTop: spacing.sm },
  arrow: {
    position: 'absolute',
    top: 14,
    right: 14,
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: colors.ink,
  },
});
