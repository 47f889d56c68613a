import { NavigationContext } from 'expo-router/react-navigation';
import { use, useEffect, useSyncExternalStore } from 'react';

import type { Way } from './way';

/** What the frame of a form (a sheet, a dialog, a screen) needs to know of its write. */
export interface Sending {
  /** Pressed, and nobody knows yet what became of it: the form takes no changes. */
  isPending: boolean;
  /** It has left the phone and can't be stopped: "Cancel" takes no presses. */
  isOnItsWay: boolean;
  /**
   * For "Cancel", closing and Back: whether nothing is under way, so that people may leave. What waits for a
   * connection is taken back, and the form opens again with all that was typed.
   */
  takeBack: () => boolean;
  /** For each opening of a form: a new intention, with a key of its own and without the last error. */
  restart: () => void;
}

/** With `isKept` the write outlasts the screen, as what it sends does. */
export function useSending(way: Way, { isKept = false } = {}): Sending {
  const current = useSyncExternalStore(way.subscribe, way.current);
  useEffect(() => (isKept ? undefined : way.leave), [way, isKept]);
  const sending = {
    isPending: current !== null,
    isOnItsWay: current !== null && !current.isHeld && !current.mayStop,
    takeBack: way.takeBack,
    restart: way.leave,
  };
  useTakenBackFirst(sending);
  return sending;
}

/** The first Back takes back what waits for a connection; the second leaves the screen. */
export function useTakenBackFirst({ isPending, isOnItsWay, takeBack }: Omit<Sending, 'restart'>) {
  const navigation = use(NavigationContext); // none in a sheet of the root, or in a test without routes
  const isFirst = isPending && !isOnItsWay;
  useEffect(() => {
    if (!isFirst) return;
    return navigation?.addListener('beforeRemove', (event) => {
      event.preventDefault(); // the browser's own Back can't be held up: there the screen goes, and drops it
      takeBack();
    });
  }, [navigation, takeBack, isFirst]);
}
