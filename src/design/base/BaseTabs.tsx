import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '../Touchable';

type Tab<Value, More> = { value: Value; label: string } & More;

export interface TabsProps<Value extends string, More = unknown> {
  options: readonly Tab<Value, More>[];
  /** None is selected when no option has it. */
  value: string;
  onChange: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
}

interface BaseTabsProps<Value extends string, More> extends TabsProps<Value, More> {
  look: { tab: ViewStyle; selected: ViewStyle };
  /** What stands in a tab, as the kit draws it. */
  children: (tab: Tab<Value, More>, selected: boolean) => ReactNode;
}

/** A row of tabs of which one is selected, in both kits. */
export const BaseTabs = <Value extends string, More>({
  options,
  value,
  onChange,
  style,
  look,
  children,
}: BaseTabsProps<Value, More>) => (
  <View accessibilityRole="tablist" style={[styles.row, style]}>
    {options.map((tab) => {
      const selected = tab.value === value;
      return (
        <Touchable
          key={tab.value}
          accessibilityRole="tab"
          label={null}
          aria-selected={selected}
          onPress={() => onChange(tab.value)}
          pressedOpacity={1}
          hitSlop={{ top: 6, bottom: 6 }}
          style={[look.tab, selected && look.selected]}
        >
          {children(tab, selected)}
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
