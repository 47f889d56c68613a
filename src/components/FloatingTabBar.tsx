import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon, type IconName } from '@/design/Icon';
import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import { colors, radius, shadows, spacing, tints } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';
import type { PlainKey } from '@/i18n/keys';

/** What a scrolling tab screen leaves empty below its content, for the bar that floats over it. */
export const FLOATING_NAV_CLEARANCE = 128;

export interface TabRecord {
  /** Name of the tab's route file. */
  name: string;
  titleKey: PlainKey;
  icon: IconName;
  activeIcon: IconName;
}

interface FloatingTabBarProps extends Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'> {
  tabs: readonly TabRecord[];
  /** Counts by the name of the tab. */
  badges?: Record<string, number | undefined>;
}

export function FloatingTabBar({ state, descriptors, navigation, tabs, badges = {} }: FloatingTabBarProps) {
  const t = useTranslate();
  const { bottom } = useSafeAreaInsets();

  const press = (route: (typeof state.routes)[number], selected: boolean) => {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!selected && !event.defaultPrevented) navigation.navigate(route.name, route.params);
  };
  return (
    <View style={[styles.frame, { paddingBottom: bottom + spacing.xs }]}>
      <View accessibilityRole="tablist" style={styles.bar}>
        {state.routes.map((route, position) => {
          const tab = tabs.find(({ name }) => name === route.name);
          if (!tab) return null;
          const selected = position === state.index;
          const title = t(tab.titleKey);
          const badge = badgeLabel(badges[tab.name]);
          return (
            <Touchable
              key={route.key}
              accessibilityRole="tab"
              aria-selected={selected}
              label={
                descriptors[route.key]?.options.tabBarAccessibilityLabel ??
                (badge ? t('navigation.tabUnread', { title, badge }) : title)
              }
              onPress={() => press(route, selected)}
              style={[styles.slot, selected && styles.selected]}
            >
              <TabFace tab={tab} title={title} badge={badge} selected={selected} />
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/** The text of an unread badge; nothing when there is nothing unread. */
export function badgeLabel(count: number | null | undefined): string | undefined {
  if (!count || count < 0) return undefined;
  return count > 99 ? '99+' : String(count);
}

interface TabFaceProps {
  tab: TabRecord;
  title: string;
  badge: string | undefined;
  selected: boolean;
}

function TabFace({ tab, title, badge, selected }: TabFaceProps) {
  const color = selected ? colors.ink : tints.onDark70;
  return (
    <>
      <View>
        <Icon name={selected ? tab.activeIcon : tab.icon} size={22} color={color} />
        {badge && (
          <View style={[styles.badge, selected && styles.badgeSelected]}>
            <Text variant="nano" maxFontSizeMultiplier={LARGEST_TEXT}>
              {badge}
            </Text>
          </View>
        )}
      </View>
      <Text variant="tab" numberOfLines={1} maxFontSizeMultiplier={LARGEST_TEXT} style={{ color }}>
        {title}
      </Text>
    </>
  );
}

const LARGEST_TEXT = 1.2;

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: spacing.md - 2,
    pointerEvents: 'box-none',
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing.sm - 2,
    borderRadius: radius.pill,
    backgroundColor: colors.ink,
    ...shadows.floatingNav,
  },
  // Equal shares of what the titles leave: the longest of them would be cut in a fifth of the bar.
  slot: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 52,
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.sm + 2,
    borderRadius: radius.pill,
  },
  selected: { backgroundColor: colors.lime },
  badge: {
    position: 'absolute',
    top: -6,
    right: -10,
    alignItems: 'center',
    minWidth: 18,
    paddingHorizontal: 4,
    borderWidth: 2,
    borderColor: colors.ink,
    borderRadius: radius.pill,
    backgroundColor: colors.accent,
  },
  badgeSelected: { borderColor: colors.lime },
});
