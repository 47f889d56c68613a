import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { colors, radius, spacing } from './tokens';

interface SegmentedControlProps<Value extends string> {
  options: readonly { value: Value; label: string; icon?: IconName }[];
  value: Value;
  onChange: (value: Value) => void;
  variant?: keyof typeof looks;
  style?: StyleProp<ViewStyle>;
}

/** A row of tabs of which one is selected. */
export function SegmentedControl<Value extends string>({
  options,
  value,
  onChange,
  variant = 'raised',
  style,
}: SegmentedControlProps<Value>) {
  const look = looks[variant];
  return (
    <View accessibilityRole="tablist" style={[styles.track, look.track, style]}>
      {options.map((option) => {
        const selected = option.value === value;
        const { ink, glyph, segment } = selected ? look.selected : look.other;
        return (
          <Touchable
            key={option.value}
            accessibilityRole="tab"
            label={null}
            aria-selected={selected}
            onPress={() => onChange(option.value)}
            pressedOpacity={1}
            hitSlop={{ top: 5, bottom: 5 }}
            style={[styles.segment, segment]}
          >
            {option.icon && <Icon name={option.icon} size={16} color={glyph} />}
            <Text variant="button" align="center" numberOfLines={1} style={[styles.label, { color: ink }]}>
              {option.label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const looks = {
  raised: {
    track: { padding: 5, gap: 6 },
    selected: {
      ink: colors.ink,
      glyph: colors.ink,
      segment: { backgroundColor: colors.surface, boxShadow: '0 1px 2px rgba(23,32,27,0.08)' },
    },
    other: { ink: colors.textSubtle, glyph: colors.textSubtle, segment: undefined },
  },
  ink: {
    track: { padding: 4, gap: 4 },
    selected: {
      ink: colors.textInverse,
      glyph: colors.lime,
      segment: { backgroundColor: colors.ink, paddingVertical: 11 },
    },
    other: { ink: colors.textMuted, glyph: colors.textMuted, segment: undefined },
  },
};

const styles = StyleSheet.create({
  track: { flexDirection: 'row', borderRadius: radius.pill, backgroundColor: colors.surfaceMuted },
  segment: {
    flex: 1,
    minWidth: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: radius.pill,
    paddingVertical: spacing.sm + 2,
  },
  label: { flexShrink: 1 },
});
