import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslate } from '@/i18n/LocaleProvider';

import { StateBlock } from './StateBlock';

export interface ErrorStateProps {
  message?: string;
  /** What "Try again" does; no button without it. */
  retry?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Something could not be loaded. */
export function ErrorState({ message, retry, style }: ErrorStateProps) {
  const t = useTranslate();
  return (
    <StateBlock
      tone="error"
      icon="danger-triangle-linear"
      title={t('common.loadFailed')}
      message={message}
      actionLabel={t('common.retry')}
      onAction={retry}
      style={style}
    />
  );
}
