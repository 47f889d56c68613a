import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

import { useReducedMotion } from './useReducedMotion';

/** The browser has no native driver and warns when asked for it. */
export const nativeDriver = Platform.OS !== 'web';

type Turn = Pick<Animated.TimingAnimationConfig, 'toValue' | 'duration' | 'easing'>;

/**
 * A value that takes the same turn without end while its component is shown, on the phone outside the app's logic:
 * a sequence of animations would come back there for each step. `turn` is a constant of the module, or undefined
 * while it can't be known. With less motion the value stands at `still`.
 */
export function useLoop(start: number, turn: Turn | undefined, still = start) {
  const [value] = useState(() => new Animated.Value(start));
  const reduced = useReducedMotion();
  useEffect(() => {
    if (reduced) return value.setValue(still);
    if (!turn) return;
    const loop = Animated.loop(Animated.timing(value, { ...turn, useNativeDriver: nativeDriver }));
    loop.start();
    return () => {
      loop.stop();
      value.setValue(start);
    };
  }, [value, reduced, start, turn, still]);
  return value;
}
