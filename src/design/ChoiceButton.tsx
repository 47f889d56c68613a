import { StyleSheet } from 'react-native';

import { BaseChoiceButton, type ChoiceButtonProps } from './base/BaseChoiceButton';
import { Text } from './Text';
import { colors, controlHeight, radius } from './tokens';

export const ChoiceButton = ({ label, ...button }: ChoiceButtonProps) => (
  <BaseChoiceButton {...button} look={styles}>
    <Text variant="captionStrong" tone={button.selected ? 'inverse' : 'faint'} align="center">
      {label}
    </Text>
  </BaseChoiceButton>
);

const styles = StyleSheet.create({
  button: {
    minHeight: controlHeight.md - 4,
    borderRadius: radius.control,
    backgroundColor: colors.surfaceMuted,
  },
  selected: { backgroundColor: colors.ink },
});
