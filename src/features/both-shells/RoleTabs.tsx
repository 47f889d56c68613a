import { Tabs } from 'expo-router/js-tabs';

import { FloatingTabBar, type TabRecord } from '@/components/FloatingTabBar';
import { screenBoundary } from '@/components/screenBoundary';
import { colors } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

interface RoleTabsProps {
  tabs: readonly TabRecord[];
  /** Counts by the name of the tab. */
  badges?: Record<string, number | undefined>;
}

/** The tabs of a shell, under the floating bar. */
export function RoleTabs({ tabs, badges }: RoleTabsProps) {
  const t = useTranslate();
  return (
    <Tabs
      screenOptions={{ headerShown: false, sceneStyle: { backgroundColor: colors.background } }}
      screenLayout={screenBoundary}
      tabBar={(bar) => <FloatingTabBar {...bar} tabs={tabs} badges={badges} />}
    >
      {tabs.map(({ name, titleKey }) => (
        <Tabs.Screen key={name} name={name} options={{ title: t(titleKey) }} />
      ))}
    </Tabs>
  );
}
