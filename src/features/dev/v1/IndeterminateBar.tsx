import {
  Animated,
  Easing,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useLoop } from '@/design/useLoop';
import * as designV1 from '@/design/v1';

const { colors, tints } = designV1;

/** For work whose length can't be told. */
export function IndeterminateBar({ style }: { style?: StyleProp<ViewStyle> }) {
  const { width } = useWindowDimensions();
  const way = useLoop(0, acrossTheWindow, 0.5);
  const translateX = way.interpolate({ inputRange: [0, 1], outputRange: [-0.3 * width, width] });
  return (
    <View style={[styles.track, style]}>
      <Animated.View style={[styles.bar, { width: 0.3 * width, transform: [{ translateX }] }]} />
    </View>
  );
}

const acrossTheWindow = { toValue: 1, duration: 1100, easing: Easing.linear };

const styles = StyleSheet.create({
  track: { height: 3, overflow: 'hidden', backgroundColor: tints.primary14 },
  bar: { height: 3, backgroundColor: colors.primary },
});
