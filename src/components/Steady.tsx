import { Children, isValidElement, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { UNREAD_MS } from '@/design/second-tap';

import { useAfterPause } from './useAfterPause';

interface SteadyProps {
  style?: StyleProp<ViewStyle>;
  /** The key of each says which record it shows. */
  children: ReactNode;
}

/**
 * Around the few rows of a page that may change or move while people look at it. A finger on its way means what it saw:
 * while others have only just come there, they take no touches.
 */
export function Steady({ style, children }: SteadyProps) {
  const [top, setTop] = useState<number>(); // browsers don't tell of a mere move
  const keys = Children.toArray(children).map((child) => isValidElement(child) && child.key);
  const shown = top === undefined ? undefined : [top, ...keys].join(' ');
  const known = useAfterPause(shown, UNREAD_MS);
  return (
    <View
      collapsable={false} // or phones take the rows out and put them back whenever the style below changes
      onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}
      style={[style, known !== undefined && known !== shown && styles.untouchable]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
