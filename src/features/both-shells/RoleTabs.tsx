import { Tabs } from 'expo-router/js-tabs';
import { useState } from 'react';

import { FloatingTabBar, type TabRecord } from '@/components/FloatingTabBar';
import { screenBoundary } from '@/components/screenBoundary';
import { router } from '@/core/links/links';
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
  // Opened on top of what somebody was doing, as a job: Back leads there again, not first to this shell's home.
  const [isOnTop] = useState(() => router.canGoBack());
  return (
    <Tabs
      backBehavior={isOnTop ? 'history' : 'firstRoute'}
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
