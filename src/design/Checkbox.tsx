import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { BaseChoiceRow } from './base/BaseChoiceRow';
import { Icon } from './Icon';
import { Text } from './Text';
import { colors, radius } from './tokens';

interface CheckboxProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
  label: string;
  caption?: string;
  variant?: 'plain' | 'card';
  disabled?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

export function Checkbox({
  checked,
  onChange,
  label,
  caption,
  variant = 'plain',
  style,
  ...row
}: CheckboxProps) {
  const { box, ticked, glyphSize, glyphColor } = marks[variant];
  return (
    <BaseChoiceRow
      {...row}
      role="checkbox"
      checked={checked}
      onPress={() => onChange(!checked)}
      style={[styles.row, styles[variant], style]}
      mark={
        <View style={[styles.box, box, checked && { backgroundColor: ticked, borderColor: ticked }]}>
          {checked && <Icon name="check-rounded" size={glyphSize} color={glyphColor} />}
        </View>
      }
    >
      <Text variant="titleXs">{label}</Text>
      {caption ? (
        <Text variant="micro" tone="subtle">
          {caption}
        </Text>
      ) : null}
    </BaseChoiceRow>
  );
}

const marks = {
  plain: {
    box: { width: 22, height: 22, borderRadius: 7, marginTop: 1 },
    ticked: colors.primary,
    glyphSize: 14,
    glyphColor: colors.white,
  },
  card: {
    box: { width: 26, height: 26, borderRadius: 9, backgroundColor: colors.surface },
    ticked: colors.ink,
    glyphSize: 17,
    glyphColor: colors.lime,
  },
};

const styles = StyleSheet.create({
  row: { gap: 12 },
  plain: { alignItems: 'flex-start' },
  card: {
    alignItems: 'center',
    backgroundColor: colors.surfaceSubtle,
    borderRadius: radius.card,
    padding: 14,
  },
  box: { borderWidth: 2, borderColor: colors.borderMarker, alignItems: 'center', justifyContent: 'center' },
});
