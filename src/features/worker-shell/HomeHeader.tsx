import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppHeader } from '@/components/AppHeader';
import { router } from '@/core/links/links';
import { useUnreadNotificationsQuery } from '@/data/notifications/queries';
import { Text } from '@/design/Text';
import { firstName } from '@/i18n/first-name';
import { useTranslate } from '@/i18n/LocaleProvider';

interface HomeHeaderProps {
  name: string;
  avatar: ReactNode;
}

/** Greets the person at the top of either home. */
export function HomeHeader({ name, avatar }: HomeHeaderProps) {
  const t = useTranslate();
  const { data: unread = 0 } = useUnreadNotificationsQuery();
  return (
    <AppHeader unread={unread > 0} onNotifications={() => router.push('/notifications')}>
      <View style={styles.person}>
        {avatar}
        <View style={styles.greeting}>
          <Text variant="caption" tone="subtle">
            {t('home.greeting')}
          </Text>
          <Text variant="h4" numberOfLines={1}>
            {firstName(name)}
          </Text>
        </View>
      </View>
    </AppHeader>
  );
}

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  greeting: { flex: 1 },
});
