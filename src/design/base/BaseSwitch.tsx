import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '../Touchable';

export interface SwitchProps {
  value: boolean;
  onChange: (value: boolean) => void;
  accessibilityLabel: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface SwitchLook {
  on: string;
  off: string;
  thumb: string;
}

/** The switch of both kits. */
export function BaseSwitch({ look, ...props }: SwitchProps & { look: SwitchLook }) {
  const { value, onChange, accessibilityLabel, disabled = false, style } = props;
  return (
    <Touchable
      accessibilityRole="switch"
      label={accessibilityLabel}
      aria-checked={value}
      disabled={disabled}
      onPress={() => onChange(!value)}
      pressedOpacity={1}
      hitSlop={{ top: 10, bottom: 10 }}
      style={[
        styles.track,
        { alignItems: value ? 'flex-end' : 'flex-start', backgroundColor: value ? look.on : look.off },
        disabled && styles.disabled,
        style,
      ]}
    >
      <View style={[styles.thumb, { backgroundColor: look.thumb }]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: { width: 48, height: 28, borderRadius: 999, padding: 3, justifyContent: 'center' },
  thumb: { width: 22, height: 22, borderRadius: 11 },
  disabled: { opacity: 0.45 },
});
