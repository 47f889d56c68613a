import { StyleSheet } from 'react-native';

import { Icon, type IconName } from '../Icon';
import { Touchable, type TouchableProps } from '../Touchable';
import { colors, radius } from './tokens';

interface IconButtonProps extends Omit<TouchableProps, 'label' | 'children'> {
  name: IconName;
  /** A glyph says nothing to those who can't see it. */
  accessibilityLabel: string;
  size?: number;
  /** The glyph's colour. */
  tone?: string;
  variant?: keyof typeof frames;
}

export function IconButton({
  name,
  accessibilityLabel,
  size = 20,
  tone = colors.text,
  variant = 'outline',
  disabled,
  style,
  ...press
}: IconButtonProps) {
  return (
    <Touchable
      pressedOpacity={0.72}
      {...press}
      label={accessibilityLabel}
      disabled={disabled}
      style={[styles.box, frames[variant], disabled && styles.inactive, style]}
    >
      <Icon name={name} size={size} color={tone} />
    </Touchable>
  );
}

const frames = {
  outline: { backgroundColor: colors.surface, borderColor: colors.border, borderWidth: 1 },
  filled: { backgroundColor: colors.primarySoft, borderRadius: radius.pill },
  plain: {},
};

const styles = StyleSheet.create({
  box: {
    minWidth: 48,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.control,
  },
  inactive: { opacity: 0.45 },
});
