import { getApiErrorMessage, isDeliveryError } from '@/core/api/error-message';
import { router, withParams } from '@/core/links/links';
import { Banner } from '@/design/Banner';
import { useTranslate } from '@/i18n/LocaleProvider';

import { ActionBanner } from './ActionBanner';

interface CodeNotSentProps {
  error: unknown;
  /** Where the person goes on after the code. */
  next?: string;
}

/** Why no code went out. No message ever reaches a mistyped number: it can be mended from here. */
export function CodeNotSent({ error, next }: CodeNotSentProps) {
  const t = useTranslate();
  const message = getApiErrorMessage(error, t);
  if (!isDeliveryError(error)) return <Banner tone="error" message={message} />;
  return (
    <ActionBanner
      tone="error"
      message={message}
      label={t('auth.changeContact.title')}
      onPress={() => router.push(withParams('/(auth)/change-contact', { next }))}
    />
  );
}
