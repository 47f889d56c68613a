import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/design/Icon';
import { Touchable } from '@/design/Touchable';
import * as designV1 from '@/design/v1';

import { control } from './control';
import { Field, type FieldProps } from './Field';

interface SelectProps extends Pick<FieldProps, 'label' | 'optional' | 'hint' | 'hintIcon' | 'error'> {
  /** Absent while nothing is chosen. */
  value?: string;
  placeholder?: string;
  /** Opens the caller's picker. */
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export const Select = ({
  value,
  placeholder = 'Choose…',
  onPress,
  containerStyle,
  ...field
}: SelectProps) => (
  <Field {...field} style={containerStyle}>
    <Touchable
      label={field.label ?? null}
      aria-valuetext={value ?? placeholder}
      onPress={onPress}
      pressedOpacity={0.75}
      style={[control.box, control.row, field.error ? control.error : null]}
    >
      <designV1.Text tone={value ? 'default' : 'faint'} style={styles.value}>
        {value ?? placeholder}
      </designV1.Text>
      <Icon name="alt-arrow-down-linear" size={19} color={designV1.colors.textSubtle} />
    </Touchable>
  </Field>
);

const styles = StyleSheet.create({ value: { flex: 1, fontSize: 15 } });
