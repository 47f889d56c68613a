import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { responsiveSize } from './fonts';
import { Icon, type IconName } from './Icon';
import { colors } from './tokens';

export type IconTileTone = keyof typeof tones;

interface IconTileProps {
  icon: IconName;
  tone?: IconTileTone;
  /** Replaces the tone's glyph colour. */
  glyph?: string;
  size?: number;
  round?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A square or round tile around one glyph. */
export function IconTile({ icon, tone = 'lime', glyph, size = 46, round = false, style }: IconTileProps) {
  const { background, ink } = tones[tone];
  const borderRadius = round ? size / 2 : responsiveSize(size * 0.33);
  return (
    <View
      style={[styles.tile, { width: size, height: size, borderRadius, backgroundColor: background }, style]}
    >
      <Icon name={icon} size={responsiveSize(size * 0.48)} color={glyph ?? ink} />
    </View>
  );
}

const tones = {
  lime: { background: colors.lime, ink: colors.limeInk },
  sky: { background: colors.sky, ink: colors.skyInk },
  accent: { background: colors.accent, ink: colors.accentInk },
  ink: { background: colors.ink, ink: colors.lime },
  primary: { background: colors.primary, ink: colors.lime },
  white: { background: colors.white, ink: colors.ink },
  muted: { background: colors.surfaceMuted, ink: colors.ink },
};

const styles = StyleSheet.create({
  tile: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
});
