import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/design/Text';
import { spacing } from '@/design/tokens';

interface TabTitleProps {
  title: string;
  subtitle?: string;
  variant?: 'h1' | 'h2';
  /** Buttons at its right. */
  children?: ReactNode;
}

/** The title of a tab. It stands in the same place in all of them, in line with the homes' first row. */
export const TabTitle = ({ title, subtitle, variant = 'h1', children }: TabTitleProps) => (
  <View style={styles.bar}>
    <View style={styles.texts}>
      <Text variant={variant}>{title}</Text>
      {subtitle && (
        <Text variant="bodySm" tone="subtle">
          {subtitle}
        </Text>
      )}
    </View>
    {children}
  </View>
);

/** The side margins of every tab. */
export const TAB_MARGIN = 20;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm, paddingTop: spacing.sm },
  texts: { flex: 1, gap: 2, minHeight: 48, paddingTop: 9 }, // its first line is level with the buttons
});
