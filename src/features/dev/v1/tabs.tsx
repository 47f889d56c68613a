import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/design/Touchable';
import * as designV1 from '@/design/v1';

const { colors, shadows, spacing } = designV1;

interface TabsProps<Value extends string> {
  options: readonly { value: Value; label: string }[];
  /** None is selected when no option has it. */
  value: string;
  onChange: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
}

/** Tabs that share a track. */
export const SegmentedControl = <Value extends string>({ style, ...tabs }: TabsProps<Value>) => (
  <Tabs {...tabs} look={segments} style={[styles.track, style]} />
);

/** Tabs side by side, the selected one underlined. */
export const UnderlineTabs = <Value extends string>({ style, ...tabs }: TabsProps<Value>) => (
  <Tabs {...tabs} look={underlined} style={[styles.line, style]} />
);

interface TabLook {
  variant: 'bodySmStrong' | 'titleSm';
  selectedTone: 'primary' | 'default';
  tab: ViewStyle;
  selected: ViewStyle;
}

const Tabs = <Value extends string>({
  options,
  value,
  onChange,
  style,
  look,
}: TabsProps<Value> & { look: TabLook }) => (
  <View accessibilityRole="tablist" style={style}>
    {options.map((option) => {
      const selected = option.value === value;
      return (
        <Touchable
          key={option.value}
          accessibilityRole="tab"
          label={null}
          aria-selected={selected}
          onPress={() => onChange(option.value)}
          pressedOpacity={1}
          hitSlop={{ top: 6, bottom: 6 }}
          style={[look.tab, selected && look.selected]}
        >
          <designV1.Text variant={look.variant} align="center" tone={selected ? look.selectedTone : 'subtle'}>
            {option.label}
          </designV1.Text>
        </Touchable>
      );
    })}
  </View>
);

const segments: TabLook = {
  variant: 'bodySmStrong',
  selectedTone: 'primary',
  tab: { flex: 1, minWidth: 0, justifyContent: 'center', borderRadius: 9, paddingVertical: spacing.sm },
  selected: { backgroundColor: colors.surface, ...shadows.raised },
};

const underlined: TabLook = {
  variant: 'titleSm',
  selectedTone: 'default',
  tab: { paddingBottom: 12, borderBottomWidth: 2.5, borderColor: 'transparent' },
  selected: { borderColor: colors.primary },
};

const styles = StyleSheet.create({
  track: { flexDirection: 'row', padding: 4, borderRadius: 12, backgroundColor: colors.surfaceInset },
  line: { flexDirection: 'row', gap: spacing.lg },
});
