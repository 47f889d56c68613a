import { createElement, type ComponentProps } from 'react';
import { KeyboardAvoidingView as AvoidingView, useKeyboardState } from 'react-native-keyboard-controller';

// New Androids draw edge to edge, where React Native's own keyboard views measure wrongly.
export { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';

/** Measured on the screen: by its place in its parent, what stands below a status bar would move up too little. */
export const KeyboardAvoidingView = (view: ComponentProps<typeof AvoidingView>) =>
  createElement(AvoidingView, { automaticOffset: true, ...view });

export const useKeyboardVisible = () => useKeyboardState((keyboard) => keyboard.isVisible);
