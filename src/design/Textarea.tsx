import { StyleSheet } from 'react-native';

import { Input, type InputProps } from './Input';

/** An `Input` of several lines. */
export const Textarea = ({
  minHeight = 100,
  controlStyle,
  ...input
}: InputProps & { minHeight?: number }) => (
  <Input
    {...input}
    multiline
    textAlignVertical="top"
    controlStyle={[input.variant !== 'filled' && styles.outline, { minHeight }, controlStyle]}
  />
);

const styles = StyleSheet.create({
  outline: { alignItems: 'flex-start', paddingVertical: 13 },
});
