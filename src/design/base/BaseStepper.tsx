import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type AccessibilityActionEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useTranslate } from '@/i18n/LocaleProvider';

import { clamp } from '../clamp';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';
import { useLock } from '../WhileSending';

export interface NumberStepperProps {
  value: number;
  onChange: (value: number) => void;
  min?: number;
  max?: number;
  step?: number;
  suffix?: string;
  accessibilityLabel: string;
  variant?: 'standalone' | 'inline';
  style?: StyleProp<ViewStyle>;
}

export interface StepperLook {
  row: ViewStyle;
  button: ViewStyle & { width: number };
  plus?: ViewStyle;
  glyphSize: number;
  glyphColor: string;
  plusGlyphColor: string;
}

interface BaseStepperProps extends Omit<NumberStepperProps, 'suffix' | 'variant'> {
  look: StepperLook;
  /** The number, as the kit writes it. */
  children: ReactNode;
}

/** A number between a minus and a plus button, in both kits. */
export function BaseStepper({ look, children, ...stepper }: BaseStepperProps) {
  const { value, onChange, min = 0, max = 99, step = 1, accessibilityLabel, style } = stepper;
  const t = useTranslate();
  const change = (by: number) => onChange(clamp(value + by, min, max));
  const { isLocked } = useLock();
  const act = ({ nativeEvent }: AccessibilityActionEvent) => {
    if (!isLocked) change(nativeEvent.actionName === 'increment' ? step : -step);
  };

  const button = (name: 'minus-linear' | 'add-linear', label: string, by: number, color: string) => {
    const disabled = by < 0 ? value <= min : value >= max;
    return (
      <Touchable
        label={label}
        disabled={disabled}
        onPress={() => change(by)}
        pressedOpacity={1}
        hitSlop={(48 - look.button.width) / 2}
        style={[styles.button, look.button, by > 0 && look.plus, disabled && styles.disabled]}
      >
        <Icon name={name} size={look.glyphSize} color={color} />
      </Touchable>
    );
  };
  return (
    <View
      accessible
      accessibilityRole="spinbutton"
      accessibilityLabel={accessibilityLabel}
      aria-disabled={isLocked}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      aria-valuetext={String(value)} // Android's screen reader says a bare number of nothing but sliders
      accessibilityActions={actions}
      onAccessibilityAction={act}
      style={[styles.row, look.row, style]}
    >
      {button('minus-linear', t('common.decrease'), -step, look.glyphColor)}
      {children}
      {button('add-linear', t('common.increase'), step, look.plusGlyphColor)}
    </View>
  );
}

const actions = [{ name: 'increment' }, { name: 'decrement' }];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.45 },
});
