import { Avatar } from '@/components/Avatar';
import { Divider } from '@/components/Divider';
import { goToTab, router } from '@/core/links/links';
import { useSession } from '@/core/session/useSession';
import { Card } from '@/design/Card';
import { SettingsRow } from '@/features/account/settings/SettingsRow';
import { useTranslate } from '@/i18n/LocaleProvider';

import { HomeFrame } from './HomeFrame';

/** What a job seeker of the professional lane finds for now: the ways to everything that is there for them. */
export function ProfessionalTab() {
  const t = useTranslate();
  const name = useSession().user?.name || t('home.fallbackName');
  return (
    <HomeFrame name={name} avatar={<Avatar name={name} size={46} tone="accent" />}>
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
          onPress={() => router.navigate('/notifications')}
        />
        <Divider />
        <SettingsRow
          icon="user-circle-bold"
          tone="lime"
          title={t('settings.menu.title')}
          onPress={() => router.navigate('/settings')}
        />
      </Card>
    </HomeFrame>
  );
}
