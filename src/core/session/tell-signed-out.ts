import { router } from '@/core/links/links';
import { t } from '@/i18n/t';
import { showAlert } from '@/platform/alert';

/** In the server's own words, and with the way back in. */
export const tellSignedOut = (reason?: string) =>
  showAlert(reason || t('phone.signInEyebrow'), t('phone.signInBody'), [
    { text: t('common.notNow'), style: 'cancel' },
    { text: t('phone.existingSignIn'), onPress: () => router.push('/(auth)/phone?mode=signin') },
  ]);
