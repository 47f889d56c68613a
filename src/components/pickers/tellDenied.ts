import type { Translate } from '@/i18n/keys';
import { showAlert } from '@/platform/alert';
import { openSettings } from '@/platform/links';

/** The app may not look at photos. Once that was refused twice, only the phone's settings open the way again. */
export const tellDenied = (title: string, body: string, t: Translate) =>
  showAlert(title, body, [
    { text: t('common.cancel'), style: 'cancel' },
    { text: t('notifications.push.settings'), onPress: () => void openSettings() },
  ]);
