import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

import { useReducedMotion } from './useReducedMotion';

/** The browser has no native driver and warns when asked for it. */
export const nativeDriver = Platform.OS !== 'web';

type Step = Pick<Animated.TimingAnimationConfig, 'toValue' | 'duration' | 'easing'>;

/**
 * A value that runs through `steps` without end while its component is shown, on the phone outside the app's logic.
 * `steps` is a constant of the module. With less motion the value stands at `still`.
 */
export function useLoop(start: number, steps: readonly Step[], still = start) {
  const [value] = useState(() => new Animated.Value(start));
  const reduced = useReducedMotion();
  useEffect(() => {
    if (reduced) return value.setValue(still);
    const turn = steps.map((step) => Animated.timing(value, { ...step, useNativeDriver: nativeDriver }));
    const loop = Animated.loop(Animated.sequence(turn));
    loop.start();
    return () => {
      loop.stop();
      value.setValue(start);
    };
  }, [value, reduced, start, steps, still]);
  return value;
}
