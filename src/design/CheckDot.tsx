import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { responsiveSize } from './fonts';
import { Icon } from './Icon';
import { colors } from './tokens';

interface CheckDotProps {
  selected?: boolean;
  tick?: string;
  ring?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Shows that a row or card is selected; the row itself announces it. */
export const CheckDot = ({
  selected = false,
  tick = colors.lime,
  ring = colors.borderMarker,
  size = 32,
  style,
}: CheckDotProps) => (
  <View
    aria-hidden
    style={[
      styles.dot,
      { width: size, height: size, borderRadius: size / 2, borderColor: ring },
      selected && styles.selected,
      style,
    ]}
  >
    {selected && <Icon name="check-rounded" size={responsiveSize(size * 0.56)} color={tick} />}
  </View>
);

const styles = StyleSheet.create({
  dot: { flexShrink: 0, borderWidth: 1.5, alignItems: 'center', justifyContent: 'center' },
  selected: { backgroundColor: colors.ink, borderColor: colors.ink },
});
