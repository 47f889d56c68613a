import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { gradient as painted } from '../gradient';
import { colors, spacing, tints } from './tokens';

/** A decorative circle, placed by its offsets from the panel's edges. */
interface Orb extends Pick<ViewStyle, 'top' | 'bottom' | 'left' | 'right'> {
  size: number;
  color?: string;
}

interface HeroSurfaceProps {
  children: ReactNode;
  orb?: Orb;
  /** In place of the single one. */
  orbs?: Orb[];
  gradient?: string;
  bottomRadius?: number;
  /** Between the status bar and the content. */
  padTop?: number;
  style?: StyleProp<ViewStyle>;
}

/** The coloured panel at the top of a screen. */
export function HeroSurface({
  children,
  orb,
  orbs = orb ? [orb] : [],
  gradient,
  bottomRadius,
  padTop = spacing.md,
  style,
}: HeroSurfaceProps) {
  const { top } = useSafeAreaInsets();
  const shape = { borderBottomLeftRadius: bottomRadius, borderBottomRightRadius: bottomRadius };
  return (
    <View style={[styles.panel, { paddingTop: top + padTop }, shape, gradient && painted(gradient), style]}>
      {orbs.map(({ size, color = tints.onDark06, ...place }, index) => (
        <View
          key={index}
          style={[
            styles.orb,
            place,
            { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
          ]}
        />
      ))}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { overflow: 'hidden', paddingHorizontal: 20, backgroundColor: colors.primary },
  orb: { position: 'absolute', pointerEvents: 'none' },
});
