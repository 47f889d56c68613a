import { View } from 'react-native';

import { Touchable, type TouchableProps } from './Touchable';

type PressableBoxProps = Pick<
  TouchableProps,
  'label' | 'onPress' | 'pressedOpacity' | 'accessibilityHint' | 'style' | 'children'
>;

/** A card, tile or row that is one button where a press does something, and plain where none does. */
export const PressableBox = ({ style, children, ...press }: PressableBoxProps) =>
  press.onPress ? (
    <Touchable {...press} style={style}>
      {children}
    </Touchable>
  ) : (
    <View style={style}>{children}</View>
  );
