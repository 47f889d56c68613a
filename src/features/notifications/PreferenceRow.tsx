import { StyleSheet, View } from 'react-native';

import { Switch } from '@/design/Switch';
import { Text } from '@/design/Text';
import { spacing } from '@/design/tokens';

interface PreferenceRowProps {
  title: string;
  caption: string;
  value: boolean;
  onChange: (value: boolean) => void;
  disabled?: boolean;
}

export const PreferenceRow = ({ title, caption, value, onChange, disabled = false }: PreferenceRowProps) => (
  <View style={[styles.row, disabled && styles.disabled]}>
    <View style={styles.text}>
      <Text variant="titleSm">{title}</Text>
      <Text variant="caption" tone="subtle">
        {caption}
      </Text>
    </View>
    <Switch value={value} onChange={onChange} disabled={disabled} accessibilityLabel={title} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: spacing.md,
    paddingVertical: 14,
  },
  disabled: { opacity: 0.5 },
  text: { flex: 1, gap: 2 },
});
