import { NavigationContext } from 'expo-router/react-navigation';
import { use, useEffect, useEffectEvent, useRef } from 'react';

/**
 * Whether the screen is the one that people see: tabs, and screens below others, stay mounted. What comes late
 * leads on only from there.
 */
export function useInFront(onReturn?: () => void) {
  const navigation = use(NavigationContext); // none in a sheet of the root, or in a test without routes
  const waitingRef = useRef<(() => void) | null>(null);
  const returned = useEffectEvent(() => onReturn?.());
  const isInFront = () => navigation?.isFocused() ?? true;

  useEffect(() => {
    const stop = navigation?.addListener('focus', () => {
      returned();
      waitingRef.current?.();
      waitingRef.current = null;
    });
    return () => {
      stop?.();
      waitingRef.current = null;
    };
  }, [navigation]);

  return {
    isInFront,
    /** Now, or when people come back to the screen; never once it is left. */
    whenInFront: (run: () => void) => {
      if (isInFront()) run();
      else waitingRef.current = run;
    },
  };
}
