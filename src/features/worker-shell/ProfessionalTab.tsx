import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/Avatar';
import { Divider } from '@/components/Divider';
import { goToTab, router } from '@/core/links/links';
import { useSession } from '@/core/session/useSession';
import { Card } from '@/design/Card';
import { Screen } from '@/design/Screen';
import { useTranslate } from '@/i18n/LocaleProvider';
import { SettingsRow } from '@/features/account/SettingsRow';

import { HomeHeader } from './HomeHeader';

/** What a job seeker of the professional lane finds for now: the ways to everything that is there for them. */
export function ProfessionalTab() {
  const t = useTranslate();
  const name = useSession().user?.name || t('home.fallbackName');
  return (
    <Screen statusBarStyle="dark" contentContainerStyle={styles.content}>
      <HomeHeader name={name} avatar={<Avatar name={name} size={46} tone="accent" />} />
      <View style={styles.body}>
        <Card>
          <SettingsRow
            icon="chat-round-line-bold"
            title={t('navigation.tabs.chats')}
            onPress={() => goToTab('/(worker)/messages')}
          />
          <Divider />
          <SettingsRow
            icon="bell-bold"
            tone="accent"
            title={t('notifications.title')}
            onPress={() => router.push('/notifications')}
          />
          <Divider />
          <SettingsRow
            icon="user-circle-bold"
            tone="lime"
            title={t('settings.menu.title')}
            onPress={() => router.push('/settings')}
          />
        </Card>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 0, padding: 0 },
  body: { padding: 20 },
});
