import { Animated, Easing } from 'react-native';

import { Icon } from './Icon';
import { useLoop } from './useLoop';
import { colors } from './v1/tokens';

/** The turning glyph of work that goes on by itself. */
export function Spinner({ size = 19, color = colors.white }: { size?: number; color?: string }) {
  const turned = useLoop(0, turn);
  const rotate = turned.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name="refresh-linear" size={size} color={color} />
    </Animated.View>
  );
}

const turn = { toValue: 1, duration: 1100, easing: Easing.linear };
