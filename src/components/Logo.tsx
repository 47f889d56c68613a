import type { StyleProp, ViewStyle } from 'react-native';

import { renderArtwork } from '@/design/artwork';
import { Svg } from '@/platform/svg';

import { brandArtwork, type LogoVariant } from './brand-artwork';

interface LogoProps {
  variant?: LogoVariant;
  height?: number;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

export function Logo({
  variant = 'lockupOnLight',
  height = 28,
  style,
  accessibilityLabel = 'Norvelith',
}: LogoProps) {
  const { viewBox, nodes } = brandArtwork[variant];
  return (
    <Svg
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      viewBox={viewBox.join(' ')}
      width={(viewBox[2] / viewBox[3]) * height}
      height={height}
      style={style}
    >
      {renderArtwork(nodes)}
    </Svg>
  );
}
