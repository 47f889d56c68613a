import { useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import type { ExplorePerson } from '@/data/explore/service';
import { useLoop } from '@/design/useLoop';
import { useTranslate } from '@/i18n/LocaleProvider';

import { shuffle, toColumns } from './mosaic';
import { PersonTile } from './PersonTile';

/** A wall of people in three columns, which drift without end, the middle one the other way. */
export function PeopleMosaic({ people }: { people: ExplorePerson[] }) {
  const t = useTranslate();
  const [shown, setShown] = useState(() => arranged(people));
  if (shown.people !== people) setShown(arranged(people));
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={t('explore.people.label')}
      style={styles.wall}
    >
      {shown.columns.map((column, index) => (
        <Column key={index} people={column} offset={index} />
      ))}
    </View>
  );
}

const arranged = (people: ExplorePerson[]) => ({ people, columns: toColumns(shuffle(people)) });

interface ColumnProps {
  people: ExplorePerson[];
  /** Its number: the first tiles of the columns differ in colour and height. */
  offset: number;
}

/** Its tiles stand in it twice: when the first ones have gone by, it starts anew, and nobody sees it. */
function Column({ people, offset }: ColumnProps) {
  const [height, setHeight] = useState(0);
  const isReverse = offset % 2;
  const duration = (height / SPEEDS[offset % SPEEDS.length]!) * 1000;
  const turn = useLoop(
    0,
    height ? { toValue: 1, duration, easing: Easing.linear } : undefined, // on its way already, it would jump
    isReverse, // with less motion the first tile stands at the top
  );
  const translateY = turn.interpolate({
    inputRange: [0, 1],
    outputRange: isReverse ? [-height, 0] : [0, -height],
  });
  const tiles = people.map((person, index) => (
    <PersonTile key={`${person.key} ${index}`} person={person} index={index + offset} />
  ));
  return (
    <View style={styles.column}>
      <Animated.View style={{ transform: [{ translateY }] }}>
        <View style={styles.tiles} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          {tiles}
        </View>
        {height > 0 && <View style={styles.tiles}>{tiles}</View>}
      </Animated.View>
    </View>
  );
}

/** Points in a second. */
const SPEEDS = [16, 22, 18];

const GAP = 10;

const styles = StyleSheet.create({
  wall: {
    flex: 1,
    flexDirection: 'row',
    gap: GAP,
    overflow: 'hidden',
    paddingHorizontal: 16,
    pointerEvents: 'none',
  },
  column: { flex: 1 },
  tiles: { gap: GAP, paddingBottom: GAP },
});
