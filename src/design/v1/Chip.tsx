import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslate } from '@/i18n/LocaleProvider';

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
  const t = useTranslate();
  const { ink, strong, ...look } = selected ? selectedLook : variants[variant];
  const type = size === 'md' ? 'label' : strong ? 'microStrong' : 'micro';
  const isOutlined = 'borderWidth' in variants[variant];
  const pill = [styles.pill, styles[size], look, selected && isOutlined && styles.selectedOutline, style];
  const face = (
    <>
      {icon && <Icon name={icon} size={14} color={iconColor ?? ink} />}
      <Text variant={type} style={[styles.label, { color: ink }]}>
        {label}
      </Text>
    </>
  );
  const button = (buttonStyle: StyleProp<ViewStyle>) => (
    <Touchable
      label={null}
      aria-selected={selected}
      onPress={onPress}
      pressedOpacity={0.72}
      hitSlop={{ top: 8, bottom: 8 }}
      style={buttonStyle}
    >
      {face}
    </Touchable>
  );
  if (onPress && !onRemove) return button(pill);
  return (
    <View style={pill}>
      {onPress ? button(styles.face) : face}
      {onRemove && (
        <Touchable label={t('common.removeNamed', { name: label })} onPress={onRemove} hitSlop={8}>
          <Icon name="close-circle-bold" size={14} color={ink} />
        </Touchable>
      )}
    </View>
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

const row = { flexDirection: 'row', alignItems: 'center', gap: 5 } as const;

const styles = StyleSheet.create({
  pill: {
    ...row,
    alignSelf: 'flex-start',
    maxWidth: '100%', // what people typed themselves may need two lines
    borderRadius: radius.pill,
    paddingHorizontal: 12,
  },
  selectedOutline: { borderWidth: outlined.borderWidth, borderColor: selectedLook.backgroundColor }, // as large as its neighbours
  face: { ...row, flexShrink: 1 },
  sm: { paddingVertical: 5 },
  md: { paddingVertical: 7 },
  label: { flexShrink: 1 },
});
