import { StyleSheet } from 'react-native';

import { BaseTabs, type TabsProps } from './base/BaseTabs';
import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { colors, radius, spacing } from './tokens';

interface SegmentedControlProps<Value extends string> extends TabsProps<Value, { icon?: IconName }> {
  value: Value;
  variant?: keyof typeof variants;
}

export function SegmentedControl<Value extends string>({
  variant = 'raised',
  style,
  ...tabs
}: SegmentedControlProps<Value>) {
  const { track, selected, inks } = variants[variant];
  return (
    <BaseTabs
      {...tabs}
      look={{ tab: { ...styles.tab, flexBasis: tabs.options.length > 2 ? 'auto' : 0 }, selected }}
      style={[styles.track, track, style]}
    >
      {({ label, icon }, isSelected) => {
        const { text, glyph } = inks[isSelected ? 'selected' : 'other'];
        return (
          <>
            {icon && <Icon name={icon} size={16} color={glyph} />}
            <Text
              variant="button"
              align="center"
              numberOfLines={2}
              maxFontSizeMultiplier={1.2} // beyond, long words of three break
              style={[styles.label, { color: text }]}
            >
              {label}
            </Text>
          </>
        );
      }}
    </BaseTabs>
  );
}

const variants = {
  raised: {
    track: { padding: 5, gap: 6 },
    selected: { backgroundColor: colors.surface, boxShadow: '0 1px 2px rgba(23,32,27,0.08)' },
    inks: {
      selected: { text: colors.ink, glyph: colors.ink },
      other: { text: colors.textSubtle, glyph: colors.textSubtle },
    },
  },
  ink: {
    track: { padding: 4, gap: 4 },
    selected: { backgroundColor: colors.ink, paddingVertical: 11 },
    inks: {
      selected: { text: colors.textInverse, glyph: colors.lime },
      other: { text: colors.textMuted, glyph: colors.textMuted },
    },
  },
};

const styles = StyleSheet.create({
  track: { borderRadius: radius.pill, backgroundColor: colors.surfaceMuted },
  // Two are equally wide; of three, a long one takes what a short one leaves.
  tab: {
    flexGrow: 1,
    flexShrink: 1,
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
