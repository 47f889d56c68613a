import { useEffect, useReducer } from 'react';

import { Text, type AppTextProps } from '@/design/Text';
import { useFormat } from '@/i18n/LocaleProvider';

/** How long ago something was. It goes on counting while it is on screen, or in a tab behind. */
export function RelativeTime({ at, ...text }: AppTextProps & { at: string }) {
  'use no memo'; // the same moment reads differently a minute later
  const { formatRelativeTime } = useFormat();
  const [, tick] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setInterval(tick, 60_000);
    return () => clearInterval(timer);
  }, []);
  return <Text {...text}>{formatRelativeTime(at)}</Text>;
}
