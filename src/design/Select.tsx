import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { controlBox } from './control-box';
import { Field, FieldLabel, type FieldProps } from './Field';
import { FilledChevron } from './FilledChevron';
import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { colors } from './tokens';

interface SelectProps extends Omit<FieldProps, 'children'> {
  /** The chosen value's label; absent while nothing is chosen. */
  value?: string | null;
  placeholder?: string;
  /** What a press does, where no label of its own tells it. */
  accessibilityLabel?: string;
  /** Opens the caller's picker. */
  onPress: () => void;
  /** Takes the chevron's place. */
  trailing?: ReactNode;
  variant?: 'outline' | 'filled';
  containerStyle?: StyleProp<ViewStyle>;
}

export function Select({
  value,
  placeholder,
  accessibilityLabel,
  onPress,
  trailing,
  variant = 'outline',
  style,
  containerStyle,
  ...field
}: SelectProps) {
  const filled = variant === 'filled';
  const { label, optional, optionalText, ...below } = field;
  const shown = value ?? placeholder;
  return (
    <Field {...(filled ? below : field)} style={[style, containerStyle]}>
      <Touchable
        label={accessibilityLabel ?? ((filled && label) || null)}
        accessibilityHint={field.error}
        aria-valuetext={shown}
        onPress={onPress}
        pressedOpacity={0.8}
        style={[
          filled ? controlBox.filled : controlBox.outline,
          !filled && value ? controlBox.hasText : null,
          field.error ? controlBox.error : null,
        ]}
      >
        <View style={filled ? controlBox.filledColumn : controlBox.outlineColumn}>
          {filled && (
            <FieldLabel
              {...{ label, optional, optionalText }}
              variant="microStrong"
              markVariant="micro"
              tone="subtle"
            />
          )}
          <Text
            {...(filled ? (value ? chosen.filled : empty.filled) : value ? chosen.outline : empty.outline)}
            numberOfLines={2}
            style={filled && { marginTop: 3 }}
          >
            {shown}
          </Text>
        </View>
        {trailing ??
          (filled ? (
            <FilledChevron />
          ) : (
            <Icon name="alt-arrow-down-linear" size={19} color={colors.textSubtle} />
          ))}
      </Touchable>
    </Field>
  );
}

const chosen = { outline: { variant: 'titleSm' }, filled: { variant: 'field' } } as const;
const empty = {
  outline: { variant: 'titleSm', tone: 'example' },
  filled: { variant: 'body', tone: 'example' },
} as const;
