import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '@/design/Icon';
import { KeyboardAwareTextInput, type KeyboardAwareTextInputProps } from '@/design/KeyboardAwareTextInput';
import { useFocus } from '@/design/useFocus';
import * as designV1 from '@/design/v1';

import { control } from './control';
import { Field, type FieldProps } from './Field';

interface TextFieldProps extends KeyboardAwareTextInputProps, Omit<FieldProps, 'children' | 'style'> {
  containerStyle?: StyleProp<ViewStyle>;
}

interface InputProps extends TextFieldProps {
  icon?: IconName;
  prefix?: string;
  suffix?: string;
  controlStyle?: StyleProp<ViewStyle>;
}

export function Input({ icon, prefix, suffix, controlStyle, ...props }: InputProps) {
  const { field, input } = split(props);
  const [focused, focus] = useFocus(input);
  return (
    <Field {...field}>
      <View
        style={[
          control.box,
          control.row,
          focused && control.focused,
          field.error && control.error,
          controlStyle,
        ]}
      >
        {icon && <Icon name={icon} size={19} color={designV1.colors.textSubtle} />}
        <Unit text={prefix} />
        <KeyboardAwareTextInput
          {...defaults(field)}
          {...input}
          {...focus}
          style={[control.text, input.style]}
        />
        <Unit text={suffix} />
      </View>
    </Field>
  );
}

export function Textarea({ minHeight = 84, ...props }: TextFieldProps & { minHeight?: number }) {
  const { field, input } = split(props);
  const [focused, focus] = useFocus(input);
  return (
    <Field {...field}>
      <View
        style={[
          control.box,
          styles.area,
          { minHeight },
          focused && control.focused,
          field.error && control.error,
        ]}
      >
        <KeyboardAwareTextInput
          {...defaults(field)}
          {...input}
          {...focus}
          multiline
          textAlignVertical="top"
          style={[designV1.typography.body, styles.text, input.style]}
        />
      </View>
    </Field>
  );
}

const Unit = ({ text }: { text?: string }) =>
  text ? (
    <designV1.Text tone="subtle" style={styles.unit}>
      {text}
    </designV1.Text>
  ) : null;

const defaults = ({ label }: FieldProps) => ({
  accessibilityLabel: label,
  placeholderTextColor: designV1.colors.neutral300,
});

function split({
  label,
  optional,
  optionalText,
  hint,
  hintIcon,
  error,
  containerStyle,
  ...input
}: TextFieldProps) {
  return { field: { label, optional, optionalText, hint, hintIcon, error, style: containerStyle }, input };
}

const styles = StyleSheet.create({
  unit: { flexShrink: 0, fontSize: 15 },
  area: { paddingVertical: 12 },
  text: { color: designV1.colors.text },
});
