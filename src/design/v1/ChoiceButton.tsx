import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '../Touchable';
import { Text } from './Text';
import { colors, controlHeight, radius } from './tokens';

interface ChoiceButtonProps {
  label: string;
  selected: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One of a row of equal toggles. */
export const ChoiceButton = ({ label, selected, onPress, style }: ChoiceButtonProps) => (
  <Touchable
    accessibilityRole="checkbox"
    label={null}
    aria-checked={selected}
    onPress={onPress}
    pressedOpacity={0.72}
    hitSlop={{ top: 4, bottom: 4 }}
    style={[styles.button, selected && styles.selected, style]}
  >
    <Text variant="microStrong" tone={selected ? 'inverse' : 'faint'} align="center">
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flex: 1,
    minWidth: 0,
    height: controlHeight.sm,
    borderRadius: radius.control,
    backgroundColor: colors.neutral100,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { backgroundColor: colors.primary },
});
