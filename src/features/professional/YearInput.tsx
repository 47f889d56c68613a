import { Input, type InputProps } from '@/design/Input';

type YearInputProps = Pick<InputProps, 'label' | 'value' | 'onChangeText' | 'editable' | 'style'>;

/** Takes up to four digits. Whatever would make it anything else is not typed at all. */
export const YearInput = ({ onChangeText, ...input }: YearInputProps) => (
  <Input
    {...input}
    keyboardType="number-pad"
    onChangeText={(text) => {
      if (/^\d{0,4}$/.test(text)) onChangeText?.(text);
    }}
  />
);
