import { fireEvent } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

/**
 * Types into a field as people do, at its cursor. `←` and `→` move that by one, `⌫` deletes before it. Where the field
 * writes its text anew, the cursor lands at the end.
 */
export function typeInto(field: () => ReactTestInstance, keys: string) {
  const shown = (): string => field().props.value;
  let cursor = shown().length;
  const moveTo = (place: number) => {
    cursor = place;
    fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start: place, end: place } } });
  };
  moveTo(cursor);
  for (const key of keys) {
    if ('←→'.includes(key)) {
      moveTo(key === '←' ? cursor - 1 : cursor + 1);
      continue;
    }
    const [before, after] = [shown().slice(0, cursor), shown().slice(cursor)];
    const kept = key === '⌫' ? before.slice(0, -1) : before + key;
    fireEvent.changeText(field(), kept + after);
    moveTo(shown() === kept + after ? kept.length : shown().length);
  }
}
