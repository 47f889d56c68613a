import { StyleSheet, View } from 'react-native';

import { Text } from '@/design/Text';
import { spacing } from '@/design/tokens';

interface SectionLabelProps {
  text: string;
  /** How much the section holds. */
  meta?: string;
}

export const SectionLabel = ({ text, meta }: SectionLabelProps) => (
  <View style={styles.section}>
    <Text variant="h6" accessibilityRole="header" style={styles.heading}>
      {text}
    </Text>
    {meta && (
      <Text variant="captionStrong" tone="subtle">
        {meta}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  section: { flexDirection: 'row', alignItems: 'baseline', gap: 12, marginTop: spacing.sm },
  heading: { flex: 1 },
});
