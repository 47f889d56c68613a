import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '@/design/Icon';
import * as designV1 from '@/design/v1';

const { colors } = designV1;

export interface FieldProps {
  label?: string;
  optional?: boolean;
  optionalText?: string;
  hint?: string;
  hintIcon?: IconName;
  /** Takes the hint's place. */
  error?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The frame of a form control: its label above it, a hint or an error below. */
export const Field = ({
  label,
  optional,
  optionalText = 'optional',
  children,
  style,
  ...below
}: FieldProps) => (
  <View style={style}>
    {label ? (
      <designV1.Text variant="label" tone="muted" style={styles.label}>
        {label}
        {optional && (
          <designV1.Text variant="caption" tone="faint">
            {` · ${optionalText}`}
          </designV1.Text>
        )}
      </designV1.Text>
    ) : null}
    {children}
    <Below {...below} />
  </View>
);

function Below({ hint, hintIcon, error }: Pick<FieldProps, 'hint' | 'hintIcon' | 'error'>) {
  const text = error || hint;
  if (!text) return null;
  const icon = error ? 'danger-circle-linear' : hintIcon;
  const color = error ? colors.errorInk : colors.neutral300;
  return (
    <View style={styles.below}>
      {icon && <Icon name={icon} size={13} color={color} />}
      <designV1.Text variant="micro" style={[styles.text, { color }]}>
        {text}
      </designV1.Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 7 },
  below: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 6 },
  text: { flexShrink: 1 },
});
