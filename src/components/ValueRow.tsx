import { StyleSheet, View } from 'react-native';

import { Text } from '@/design/Text';
import { spacing } from '@/design/tokens';

interface ValueRowProps {
  label: string;
  value: string;
}

/** What something is called, and at the other end of the line what it is. */
export const ValueRow = ({ label, value }: ValueRowProps) => (
  <View style={styles.row}>
    <Text variant="caption" tone="subtle" style={styles.label}>
      {label}
    </Text>
    <Text variant="captionStrong" align="right" style={styles.value}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.md },
  label: { flexShrink: 0, maxWidth: '45%' },
  value: { flexShrink: 1 },
});
