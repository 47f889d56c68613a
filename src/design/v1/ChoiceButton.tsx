import { StyleSheet } from 'react-native';

import { BaseChoiceButton, type ChoiceButtonProps } from '../base/BaseChoiceButton';
import { Text } from './Text';
import { colors, controlHeight, radius } from './tokens';

export const ChoiceButton = ({ label, ...button }: ChoiceButtonProps) => (
  <BaseChoiceButton {...button} look={styles}>
    <Text variant="microStrong" tone={button.selected ? 'inverse' : 'faint'} align="center">
      {label}
    </Text>
  </BaseChoiceButton>
);

const styles = StyleSheet.create({
  button: { height: controlHeight.sm, borderRadius: radius.control, backgroundColor: colors.neutral100 },
  selected: { backgroundColor: colors.primary },
});
