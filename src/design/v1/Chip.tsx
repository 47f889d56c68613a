import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '../Icon';
import { Touchable } from '../Touchable';
import { Text } from './Text';
import { colors, radius, tints } from './tokens';

interface ChipProps {
  label: string;
  variant?: keyof typeof variants;
  size?: 'sm' | 'md';
  /** Looks the same in every variant. */
  selected?: boolean;
  icon?: IconName;
  iconColor?: string;
  onPress?: () => void;
  onRemove?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function Chip({
  label,
  variant = 'filled',
  size = 'sm',
  selected = false,
  icon,
  iconColor,
  onPress,
  onRemove,
  style,
}: ChipProps) {
  const { ink, strong, ...look } = selected ? selectedLook : variants[variant];
  const type = size === 'md' ? 'label' : strong ? 'microStrong' : 'micro';
  const pill = [styles.pill, styles[size], look, style];
  const content = (
    <>
      {icon && <Icon name={icon} size={14} color={iconColor ?? ink} />}
      <Text variant={type} style={[styles.label, { color: ink }]}>
        {label}
      </Text>
      {onRemove && (
        <Touchable label={`Remove ${label}`} onPress={onRemove} hitSlop={8}>
          <Icon name="close-circle-bold" size={14} color={ink} />
        </Touchable>
      )}
    </>
  );
  if (!onPress) return <View style={pill}>{content}</View>;
  return (
    <Touchable
      label={label}
      aria-selected={selected}
      onPress={onPress}
      pressedOpacity={0.72}
      hitSlop={{ top: 8, bottom: 8 }}
      style={pill}
    >
      {content}
    </Touchable>
  );
}

const outlined = { backgroundColor: colors.surface, borderWidth: 1.5, strong: false };

const selectedLook = { backgroundColor: colors.primary, ink: colors.textInverse, strong: true };

const variants = {
  filled: { backgroundColor: colors.neutral100, ink: colors.textSubtle, strong: true },
  tint: { backgroundColor: tints.primary08, ink: colors.primary, strong: true },
  outline: { ...outlined, borderColor: colors.border, ink: colors.textMuted },
  dashed: { ...outlined, borderStyle: 'dashed', borderColor: colors.borderDashed, ink: colors.primary },
} satisfies Record<string, ViewStyle & { ink: string; strong: boolean }>;

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    borderRadius: radius.pill,
    paddingHorizontal: 12,
  },
  sm: { paddingVertical: 5 },
  md: { paddingVertical: 7 },
  label: { flexShrink: 1 },
});
