import { Image } from 'expo-image';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { fonts } from '../fonts';
import { Icon } from '../Icon';
import { initialsOf } from '../initials';
import { Text } from './Text';
import { colors, tints } from './tokens';

interface AvatarProps {
  name?: string | null;
  uri?: string | null;
  size?: number;
  shape?: 'squircle' | 'circle';
  tone?: keyof typeof tones;
  verified?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The photo of a person or company, else initials, else a person glyph. What stands around it says the name. */
export function Avatar({
  name,
  uri,
  size = 52,
  shape = 'squircle',
  tone = 'primary',
  verified = false,
  style,
}: AvatarProps) {
  const box = { width: size, height: size };
  const tile = { ...box, borderRadius: shape === 'circle' ? size / 2 : Math.round(size * 0.29) };
  return (
    <View aria-hidden style={[box, style]}>
      {uri ? (
        <Image
          source={uri}
          style={[tile, styles.loading]}
          contentFit="cover"
          recyclingKey={uri}
          accessibilityIgnoresInvertColors
        />
      ) : (
        <Monogram name={name} size={size} tone={tone} style={tile} />
      )}
      {verified && <VerifiedBadge size={Math.round(size * 0.34)} />}
    </View>
  );
}

function Monogram({
  name,
  size,
  tone,
  style,
}: Required<Pick<AvatarProps, 'size' | 'tone' | 'style'>> & Pick<AvatarProps, 'name'>) {
  const { background, ink } = tones[tone];
  const initials = initialsOf(name);
  return (
    <View style={[styles.center, { backgroundColor: background }, style]}>
      {initials ? (
        <Text
          allowFontScaling={false}
          style={{ fontFamily: fonts.displayBold, fontSize: Math.round(size * 0.33), color: ink }}
        >
          {initials}
        </Text>
      ) : (
        <Icon name="user-bold" size={Math.round(size * 0.5)} color={colors.primary} />
      )}
    </View>
  );
}

const VerifiedBadge = ({ size }: { size: number }) => (
  <View style={[styles.center, styles.badge, { width: size, height: size, borderRadius: size / 2 }]}>
    <Icon name="verified-check-bold" size={Math.round(size * 0.7)} color={colors.white} />
  </View>
);

const tones = {
  primary: { background: tints.primary10, ink: colors.primary },
  accent: { background: colors.accent, ink: colors.textInverse },
};

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  loading: { backgroundColor: tints.primary10 },
  badge: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    backgroundColor: colors.success,
    borderWidth: 2,
    borderColor: colors.surface,
  },
});
