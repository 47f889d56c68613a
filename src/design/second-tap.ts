import type { GestureResponderEvent } from 'react-native';

let last = { id: '', at: 0, x: 0, y: 0 };

/**
 * Whether a press is the second half of a slow double tap that hits what has just come under the finger: rows have
 * moved up, or the next screen was opened. The same control may be pressed as quickly as people like.
 */
export function isSecondTap(id: string, event?: GestureResponderEvent): boolean {
  const { pageX: x = 0, pageY: y = 0 } = event?.nativeEvent ?? {};
  if (!x && !y) return false; // pressed by a keyboard or a screen reader
  const now = { id, at: Date.now(), x, y };
  const isSamePlace = Math.hypot(x - last.x, y - last.y) < FINGER;
  const isSecond = id !== last.id && isSamePlace && now.at - last.at < SLOW_TAP_MS;
  if (!isSecond) last = now;
  return isSecond;
}

const FINGER = 24;
const SLOW_TAP_MS = 600;
