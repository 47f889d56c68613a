import { StyleSheet, View } from 'react-native';

import * as designV1 from '@/design/v1';

interface ChipChoiceProps<Value> {
  label: string;
  options: readonly { value: Value; label: string }[];
  selected?: Value;
  onSelect: (value: Value) => void;
}

/** One of a few, each a chip under a common label. */
export const ChipChoice = <Value extends string | number>({
  label,
  options,
  selected,
  onSelect,
}: ChipChoiceProps<Value>) => (
  <View style={styles.choice}>
    <designV1.Text variant="label">{label}</designV1.Text>
    <View style={styles.chips}>
      {options.map((option) => (
        <designV1.Chip
          key={option.value}
          variant="outline"
          size="md"
          label={option.label}
          selected={option.value === selected}
          onPress={() => onSelect(option.value)}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  choice: { gap: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
