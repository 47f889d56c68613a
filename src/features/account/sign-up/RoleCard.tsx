import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CheckDot } from '@/design/CheckDot';
import { IconTile } from '@/design/IconTile';
import { Squiggle } from '@/design/Squiggle';
import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import { colors, radius, spacing, tints } from '@/design/tokens';

import { LANES, type RoleOption } from './role-options';

interface RoleCardProps {
  option: RoleOption;
  title: string;
  body: string;
  selected: boolean;
  onPress: () => void;
  /** Fills its row; otherwise two stand side by side. */
  wide?: boolean;
  /** Shown on the popular option. */
  popularLabel?: string;
}

export function RoleCard({
  option,
  title,
  body,
  selected,
  onPress,
  wide = false,
  popularLabel,
}: RoleCardProps) {
  const lane = LANES[option.lane];
  const { fontScale } = useWindowDimensions();
  return (
    <Touchable
      accessibilityRole="radio"
      label={title}
      accessibilityHint={body}
      aria-selected={selected}
      aria-checked={selected}
      onPress={onPress}
      pressedOpacity={0.9}
      style={[
        styles.card,
        wide ? styles.wide : [styles.tile, { flexBasis: ROOM_FOR_WORDS * fontScale }],
        { backgroundColor: selected ? lane.full : lane.soft },
      ]}
    >
      {wide && (
        <Squiggle
          shape="shallow"
          placement="topRight"
          width={200}
          color={colors.white}
          opacity={0.7}
          style={styles.wave}
        />
      )}
      <View style={styles.top}>
        <IconTile icon={option.icon} tone="ink" glyph={lane.full} />
        {option.popular && popularLabel && (
          <View style={styles.popular}>
            <Text variant="overline" tone="inverse" uppercase>
              {popularLabel}
            </Text>
          </View>
        )}
        <View style={styles.spacer} />
        <CheckDot selected={selected} size={30} ring={tints.ink20} tick={colors.white} />
      </View>
      <View style={styles.texts}>
        <Text variant={wide ? 'h3' : 'h5'}>{title}</Text>
        <Text variant={wide ? 'caption' : 'micro'} style={{ color: lane.body }}>
          {body}
        </Text>
      </View>
    </Touchable>
  );
}

/** Narrower, a tile breaks long words: it then takes a line of its own. */
const ROOM_FOR_WORDS = 130;

const styles = StyleSheet.create({
  card: { overflow: 'hidden', justifyContent: 'space-between', gap: spacing.md, borderRadius: radius.heroXl },
  wide: { minHeight: 176, padding: 20 },
  tile: { flexGrow: 1, minHeight: 190, padding: spacing.md },
  wave: { top: 10, right: -18 }, // behind the row of the icon, clear of the texts
  top: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  popular: {
    flexShrink: 1,
    borderRadius: radius.pill,
    paddingHorizontal: 10,
    paddingVertical: 5,
    backgroundColor: colors.ink,
  },
  spacer: { flex: 1 },
  texts: { gap: spacing.xs },
});
