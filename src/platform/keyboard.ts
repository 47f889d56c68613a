import { useKeyboardState } from 'react-native-keyboard-controller';

/** New Androids draw edge to edge, where React Native's own keyboard views measure wrongly. */
export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
} from 'react-native-keyboard-controller';

export const useKeyboardVisible = () => useKeyboardState((keyboard) => keyboard.isVisible);
