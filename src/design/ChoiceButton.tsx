import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from './Text';
import { Touchable } from './Touchable';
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
    <Text variant="captionStrong" tone={selected ? 'inverse' : 'disabled'} align="center">
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flex: 1,
    minWidth: 0,
    minHeight: controlHeight.md - 4,
    borderRadius: radius.control,
    backgroundColor: colors.surfaceMuted,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { backgroundColor: colors.ink },
});
