import { use, type Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { ChangeListener } from './Touchable';
import { faded, useLock } from './WhileSending';

export interface KeyboardAwareTextInputProps extends TextInputProps {
  inputRef?: Ref<TextInput>;
}

/** The bare text input under every field of both kits. It fills its box, so that a press anywhere in it starts typing. */
export function KeyboardAwareTextInput({
  inputRef,
  style,
  onChangeText,
  ...input
}: KeyboardAwareTextInputProps) {
  const { isLocked, isFaded } = useLock();
  const onChange = use(ChangeListener);
  return (
    <TextInput
      {...input}
      {...(isLocked && { editable: false })}
      onChangeText={(text) => {
        onChange?.();
        onChangeText?.(text);
      }}
      ref={inputRef}
      style={[styles.input, isFaded && faded, style]}
    />
  );
}

const styles = StyleSheet.create({
  // The box shows the focus; the browser would draw a second frame.
  input: { flexGrow: 1, flexShrink: 1, minWidth: 0, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
