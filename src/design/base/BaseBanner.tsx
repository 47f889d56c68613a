import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '../Icon';

export interface BannerProps<Tone extends string> {
  message: string;
  tone?: Tone;
  icon?: IconName;
  /** The glyph's alone: the message keeps the tone's ink. */
  iconColor?: string;
  /** Stands at the end of the row; the banner itself can't be pressed. */
  action?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export interface BannerLook {
  background: string;
  ink: string;
  glyph: IconName;
}

interface BaseBannerProps extends Omit<BannerProps<string>, 'message'> {
  look: BannerLook;
  glyphSize?: number;
  /** The message, as the kit writes it. */
  children: ReactNode;
}

/** A notice inside a page or form, in both kits. */
export const BaseBanner = ({
  tone,
  look,
  icon,
  iconColor,
  glyphSize,
  action,
  style,
  children,
}: BaseBannerProps) => (
  <View
    accessibilityLiveRegion={tone === 'error' ? 'polite' : undefined} // spoken when it comes
    style={[styles.row, { backgroundColor: look.background }, style]}
  >
    <Icon name={icon ?? look.glyph} size={glyphSize} color={iconColor ?? look.ink} />
    {children}
    {action}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
