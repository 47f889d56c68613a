import { createContext, use, type Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { faded, useLock } from './WhileSending';

export interface KeyboardAwareTextInputProps extends TextInputProps {
  inputRef?: Ref<TextInput>;
}

/** For a frame that must know whether something was typed in it. */
export const TypingListener = createContext<(() => void) | undefined>(undefined);

/** The bare text input under every field of both kits. It fills its box, so that a press anywhere in it starts typing. */
export function KeyboardAwareTextInput({
  inputRef,
  style,
  onChangeText,
  ...input
}: KeyboardAwareTextInputProps) {
  const { isLocked, isFaded } = useLock();
  const onTyped = use(TypingListener);
  return (
    <TextInput
      {...input}
      {...(isLocked && { editable: false })}
      onChangeText={(text) => {
        onTyped?.();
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
