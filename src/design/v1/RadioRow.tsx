import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { BaseChoiceRow } from '../base/BaseChoiceRow';
import { Text } from './Text';
import { colors, radius, spacing, tints } from './tokens';

interface RadioRowProps {
  selected: boolean;
  onPress: () => void;
  label: string;
  caption?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row of a single-choice list. */
export const RadioRow = ({ selected, onPress, label, caption, disabled, style }: RadioRowProps) => (
  <BaseChoiceRow
    role="radio"
    checked={selected}
    disabled={disabled}
    onPress={onPress}
    style={[styles.row, selected && styles.selected, disabled && styles.disabled, style]}
    mark={
      <View style={[styles.mark, selected && styles.selectedMark]}>
        {selected && <View style={styles.dot} />}
      </View>
    }
  >
    <Text>{label}</Text>
    {caption ? (
      <Text variant="micro" tone="subtle">
        {caption}
      </Text>
    ) : null}
  </BaseChoiceRow>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'flex-start',
    gap: 12,
    padding: spacing.md,
    backgroundColor: colors.surface,
    borderWidth: 1.5,
    borderColor: colors.border,
    borderRadius: radius.md,
  },
  selected: { backgroundColor: tints.primary10, borderColor: colors.primary },
  disabled: { opacity: 0.45 },
  mark: {
    width: 22,
    height: 22,
    marginTop: 1,
    borderRadius: 11,
    borderWidth: 1.5,
    borderColor: colors.border,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selectedMark: { borderColor: colors.primary },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.primary },
});
