import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { BaseChoiceRow } from '@/design/base/BaseChoiceRow';
import { Icon } from '@/design/Icon';
import * as designV1 from '@/design/v1';

const { colors } = designV1;

interface CheckboxProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
  label: string;
  caption?: string;
  style?: StyleProp<ViewStyle>;
}

export const Checkbox = ({ checked, onChange, label, caption, style }: CheckboxProps) => (
  <BaseChoiceRow
    role="checkbox"
    checked={checked}
    onPress={() => onChange(!checked)}
    pressedOpacity={1}
    style={[styles.row, style]}
    mark={
      <View style={[styles.box, checked && styles.ticked]}>
        {checked && <Icon name="check-rounded" size={14} color={colors.white} />}
      </View>
    }
  >
    <designV1.Text variant="bodyStrong">{label}</designV1.Text>
    {caption ? (
      <designV1.Text variant="micro" tone="subtle">
        {caption}
      </designV1.Text>
    ) : null}
  </BaseChoiceRow>
);

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', gap: 12 },
  box: {
    width: 22,
    height: 22,
    marginTop: 1,
    borderRadius: 7,
    borderWidth: 1.5,
    borderColor: colors.border,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ticked: { backgroundColor: colors.primary, borderColor: colors.primary },
});
