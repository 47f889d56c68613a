import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface FooterRowProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A screen's main actions. It stands after the scrolling content, in a column that fills the screen. */
export function FooterRow({ children, look, style }: FooterRowProps & { look: ViewStyle }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.row, look, { paddingBottom: Math.max(bottom, 16) }, style]}>{children}</View>;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', paddingHorizontal: 20 } });
