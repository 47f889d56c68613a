import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import type { ExplorePerson } from '@/data/explore/service';
import { fonts } from '@/design/fonts';
import { gradient } from '@/design/gradient';
import { Icon } from '@/design/Icon';
import { initialsOf } from '@/design/initials';
import { Text } from '@/design/Text';
import { colors, radius, tints } from '@/design/tokens';

interface PersonTileProps {
  person: ExplorePerson;
  /** Decides the least height, and the colours of somebody without a photo. */
  index: number;
}

/** Somebody on the wall: a photo or initials, and what they do. */
export function PersonTile({ person: { lane, name, title, photo }, index }: PersonTileProps) {
  const tone = tones[index % tones.length]!;
  const { background, ink, badge } = photo ? { ...tone, ...overPhoto } : tone;
  const initials = initialsOf(name);
  return (
    <View style={[styles.tile, { minHeight: HEIGHTS[index % HEIGHTS.length], backgroundColor: background }]}>
      {photo && (
        <>
          <Image source={photo} contentFit="cover" recyclingKey={photo} style={styles.photo} />
          <View style={[styles.photo, scrim]} />
        </>
      )}
      <View style={[styles.badge, { backgroundColor: badge }]}>
        <Icon name={lane === 'professional' ? 'case-round-bold' : 'wrench-bold'} size={12} color={ink} />
      </View>
      {!photo && (
        <Text
          allowFontScaling={false}
          style={[styles.initials, initials.length > 1 && styles.two, { color: ink }]}
        >
          {initials}
        </Text>
      )}
      <View style={styles.caption}>
        <Text variant="titleXs" numberOfLines={1} maxFontSizeMultiplier={LARGEST_TEXT} style={{ color: ink }}>
          {name}
        </Text>
        <Text
          variant="micro"
          numberOfLines={3}
          maxFontSizeMultiplier={LARGEST_TEXT}
          style={photo ? { color: tints.onDark80 } : { color: ink, opacity: 0.78 }}
        >
          {title}
        </Text>
      </View>
    </View>
  );
}

/** The wall is a picture: larger, the words of its narrow tiles would break. */
const LARGEST_TEXT = 1;

const HEIGHTS = [184, 160, 212, 172];

const tones = [
  { background: colors.sky, ink: colors.skyInk, badge: tints.ink08 },
  { background: colors.lime, ink: colors.limeInk, badge: tints.ink08 },
  { background: colors.accent, ink: colors.accentInk, badge: tints.ink08 },
  { background: colors.primary, ink: colors.textInverse, badge: tints.onDark16 },
];
const overPhoto = { ink: colors.textInverse, badge: tints.ink30 };

const scrim = gradient('linear-gradient(180deg, rgba(23,32,27,0) 45%, rgba(23,32,27,0.82) 100%)');

// Each layer has its own corners: cutting them out of dozens of moving tiles is slow on cheap phones.
const styles = StyleSheet.create({
  tile: { padding: 10, borderRadius: radius.xl },
  photo: { ...StyleSheet.absoluteFill, borderRadius: radius.xl },
  badge: { alignItems: 'center', justifyContent: 'center', width: 24, height: 24, borderRadius: 12 },
  initials: { fontFamily: fonts.displayBold, fontSize: 58, lineHeight: 64, letterSpacing: -1.5 },
  two: { fontSize: 40 },
  caption: { marginTop: 'auto', marginHorizontal: -3 }, // room for the longest word
});
