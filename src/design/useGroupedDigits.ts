import { useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';

interface GroupedDigits {
  /** As the field shows them when nobody corrects them: "12,500". */
  value: string;
  group: (typed: string) => string;
  /** At the end there is nothing behind the cursor that a new text could move. */
  onType: (text: string, isAtEnd: boolean) => void;
}

/**
 * Digits that are grouped while they are typed at their end. A text that is written anew moves the cursor: whoever
 * corrects a digit in the middle would put the next one somewhere else. So that text stays as typed until they leave.
 */
export function useGroupedDigits({ value, group, onType }: GroupedDigits) {
  const [typed, setTyped] = useState<string>();
  const shown = typed !== undefined && group(typed) === value ? typed : value;
  const selectionRef = useRef<{ start: number; end: number }>(undefined); // before the change that comes

  return {
    value: shown,
    onSelectionChange: ({ nativeEvent }) => void (selectionRef.current = nativeEvent.selection),
    onChangeText: (text) => {
      const { start, end } = selectionRef.current ?? { start: shown.length, end: shown.length };
      const isAtEnd =
        end >= shown.length && (text.startsWith(shown.slice(0, start)) || shown.startsWith(text));
      setTyped(isAtEnd ? undefined : text);
      onType(text, isAtEnd);
    },
    onBlur: () => setTyped(undefined),
  } satisfies TextInputProps;
}
