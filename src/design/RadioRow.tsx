import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { BaseChoiceRow } from './base/BaseChoiceRow';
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
    mark={<View style={[styles.mark, selected && styles.selectedMark]} />}
  >
    <Text variant="bodyStrong">{label}</Text>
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
    gap: 11,
    backgroundColor: colors.surface,
    borderWidth: 1.5,
    borderColor: colors.borderControl,
    borderRadius: radius.md,
    paddingHorizontal: spacing.md,
    paddingVertical: 14,
  },
  selected: { backgroundColor: tints.primary05, borderColor: colors.primary },
  disabled: { opacity: 0.45 },
  mark: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: colors.borderMarker,
    marginTop: 1,
  },
  selectedMark: { borderWidth: 5, borderColor: colors.primary },
});
