import { useState } from 'react';
import {
  StyleSheet,
  View,
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { clamp } from '../clamp';
import { faded, useLock } from '../WhileSending';

export interface SliderProps {
  value: number;
  onChange: (value: number) => void;
  min?: number;
  max?: number;
  step?: number;
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
}

interface SliderLook {
  color: string;
  trackColor: string;
  trackHeight: number;
  thumbColor: string;
}

/** The slider of both kits, set by finger or by the actions of assistive technology. */
export function BaseSlider({ look, ...slider }: SliderProps & { look: SliderLook }) {
  const { value, onChange, min = 0, max = 100, step = 1, accessibilityLabel, style } = slider;
  const { isLocked, isFaded } = useLock();
  const [width, setWidth] = useState(0);
  const filled = max > min ? clamp((value - min) / (max - min), 0, 1) * width : 0;

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    if (width > 0 && !isLocked) onChange(sliderValueAt(nativeEvent.locationX / width, { min, max, step }));
  };
  const act = ({ nativeEvent }: AccessibilityActionEvent) => {
    if (!isLocked) onChange(clamp(value + (nativeEvent.actionName === 'increment' ? step : -step), min, max));
  };

  const { color, trackColor, trackHeight, thumbColor } = look;
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      aria-disabled={isLocked}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      accessibilityActions={actions}
      onAccessibilityAction={act}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={always}
      onMoveShouldSetResponder={always}
      onResponderTerminationRequest={never}
      onResponderGrant={(event) => {
        follow(event);
        return true; // or the list around it scrolls away with the finger
      }}
      onResponderMove={follow}
      style={[styles.area, style, isFaded && faded]}
    >
      <View style={[styles.track, { height: trackHeight, backgroundColor: trackColor }]}>
        <View style={{ width: filled, height: trackHeight, backgroundColor: color }} />
      </View>
      <View
        style={[
          styles.thumb,
          { left: Math.max(0, filled - 11), backgroundColor: thumbColor, borderColor: color },
        ]}
      />
    </View>
  );
}

/** The value at a fraction of the slider's length: a multiple of `step`, within the bounds. */
export function sliderValueAt(
  fraction: number,
  { min, max, step }: { min: number; max: number; step: number },
) {
  const raw = min + clamp(fraction, 0, 1) * (max - min);
  return clamp(Math.round(raw / step) * step, min, max);
}

const always = () => true;
const never = () => false;
const actions = [{ name: 'increment' }, { name: 'decrement' }];

const styles = StyleSheet.create({
  // The browser would take the touch for scrolling.
  area: { height: 32, justifyContent: 'center', touchAction: 'none' } as ViewStyle,
  // What lies in the area takes no touches: their place is measured from the area's own edge.
  track: { borderRadius: 999, overflow: 'hidden', pointerEvents: 'none' },
  thumb: {
    position: 'absolute',
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 3,
    pointerEvents: 'none',
  },
});
