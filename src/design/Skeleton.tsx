import { Animated, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from './tokens';
import { useLoop } from './useLoop';

interface SkeletonProps {
  width?: DimensionValue;
  height?: number;
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** A pulsing bar that stands in for content still loading, in both kits. */
export function Skeleton({ width = '100%', height = 16, radius = 6, style }: SkeletonProps) {
  const opacity = useLoop(0.45, pulse, 1);
  return (
    <Animated.View
      style={[
        { width, height, borderRadius: radius, backgroundColor: colors.surfaceSkeleton, opacity },
        style,
      ]}
    />
  );
}

/** There and back in one turn. */
const wave = (t: number) => (1 - Math.cos(2 * Math.PI * t)) / 2;
const pulse = { toValue: 1, duration: 1400, easing: wave };
