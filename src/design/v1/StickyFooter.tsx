import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { gradient } from '../gradient';
import { colors, gradients, spacing } from './tokens';

interface StickyFooterProps {
  children?: ReactNode;
  variant?: keyof typeof variants;
  style?: StyleProp<ViewStyle>;
}

/** A screen's main actions. It stands after the scrolling content, in a column that fills the screen. */
export function StickyFooter({ children, variant = 'bar', style }: StickyFooterProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.row, variants[variant], { paddingBottom: Math.max(bottom, spacing.md) }, style]}>
      {children}
    </View>
  );
}

const variants = {
  bar: { backgroundColor: colors.surface, borderTopWidth: 1, borderColor: colors.borderSoft, paddingTop: 12 },
  fade: { ...gradient(gradients.footerFade), paddingTop: 24 },
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: 20 },
});
