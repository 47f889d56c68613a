import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { colors, radius } from './tokens';

interface FilterChipProps {
  label: string;
  selected?: boolean;
  /** An "add" chip, never drawn selected. */
  dashed?: boolean;
  appearance?: 'outline' | 'soft';
  count?: number;
  icon?: IconName;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A pill that is chosen by a press. */
export function FilterChip({
  label,
  selected = false,
  dashed = false,
  appearance = 'outline',
  count = 0,
  icon,
  onPress,
  style,
}: FilterChipProps) {
  const { ink, ...look } = looks[dashed ? 'dashed' : selected ? 'selected' : appearance];
  return (
    <Touchable
      label={null}
      aria-selected={selected}
      onPress={onPress}
      hitSlop={{ top: 6, bottom: 6 }}
      style={[styles.pill, look, style]}
    >
      {icon && <Icon name={icon} size={15} color={ink} />}
      <Text variant="captionStrong" style={[styles.label, { color: ink }]}>
        {label}
      </Text>
      {count ? (
        <View style={styles.badge}>
          <Text variant="nano">{count > 99 ? '99+' : count}</Text>
        </View>
      ) : null}
    </Touchable>
  );
}

const outlined = { backgroundColor: colors.surface, borderWidth: 1.5, paddingVertical: 8 };
const filled = { paddingVertical: 9.5 };

const looks = {
  dashed: { ...outlined, borderStyle: 'dashed', borderColor: colors.borderDashed, ink: colors.primary },
  selected: { ...filled, backgroundColor: colors.ink, ink: colors.textInverse },
  soft: { ...filled, backgroundColor: colors.surfaceMuted, ink: colors.textMuted },
  outline: { ...outlined, borderColor: colors.borderControl, ink: colors.textMuted },
} satisfies Record<string, ViewStyle & { ink: string }>;

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    maxWidth: '100%', // what people typed themselves may need two lines
    borderRadius: radius.pill,
    paddingHorizontal: 15,
  },
  label: { flexShrink: 1 },
  badge: {
    height: 18,
    minWidth: 18,
    paddingHorizontal: 5,
    borderRadius: radius.pill,
    backgroundColor: colors.accent,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
