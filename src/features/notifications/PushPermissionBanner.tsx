import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Banner } from '@/design/Banner';
import { Button } from '@/design/Button';
import { useTranslate } from '@/i18n/LocaleProvider';

import { usePush } from './PushProvider';

/** Offers notifications to somebody who doesn't get them. */
export function PushPermissionBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const t = useTranslate();
  const { permission, enable, openSystemSettings } = usePush();
  const [asking, setAsking] = useState(false);
  if (permission.status === 'granted' || permission.status === 'unavailable') return null;

  const turnOn = async () => {
    setAsking(true);
    await enable().catch(() => undefined); // the banner stays
    setAsking(false);
  };
  return (
    <Banner
      tone="accent"
      icon="bell-bing-bold"
      message={t(permission.canAskAgain ? 'notifications.push.prompt' : 'notifications.push.blocked')}
      action={
        permission.canAskAgain ? (
          <Button
            size="sm"
            variant="primary"
            label={t('notifications.push.turnOn')}
            loading={asking}
            onPress={() => void turnOn()}
          />
        ) : (
          <Button
            size="sm"
            variant="primary"
            label={t('notifications.push.settings')}
            onPress={openSystemSettings}
          />
        )
      }
      style={style}
    />
  );
}
