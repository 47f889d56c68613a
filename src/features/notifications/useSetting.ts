import { useOneMove } from '@/core/query/useOneMove';
import {
  useFreshNotificationPreferences,
  useNotificationPreferencesQuery,
  useUpdateNotificationPreferencesMutation,
} from '@/data/notifications/queries';
import type { NotificationPreferences } from '@/data/notifications/records';
import { useTranslate } from '@/i18n/LocaleProvider';

type Changes = Partial<NotificationPreferences>;

/**
 * One thing that can be set, whichever members it has. It is saved as soon as it is changed, and shown meanwhile as it
 * is to be. `onResult` gets why it failed, or nothing when a new change begins.
 */
export function useSetting(thing: string, onResult: (failure?: string) => void) {
  const t = useTranslate();
  const { data: saved } = useNotificationPreferencesQuery();
  const { mutateAsync: update } = useUpdateNotificationPreferencesMutation();
  const readFresh = useFreshNotificationPreferences();
  const { move, moving, isOnItsWay, isHeld } = useOneMove(
    `notification setting ${thing}`,
    t('settings.notifications.title'),
  );
  const set = (changes: Changes) => {
    onResult();
    void move({
      what: JSON.stringify(changes),
      write: () => update(changes),
      landed: async () => {
        const fresh = await readFresh();
        return namesOf(changes).every((name) => (fresh[name] ?? null) === changes[name]);
      },
      onFailure: onResult,
    });
  };
  const changes: Changes = moving ? JSON.parse(moving) : {};
  return {
    shown: { ...saved!, ...changes }, // nothing can be set before it has loaded
    set,
    /** For `WhileSending`. */
    sending: { isPending: isOnItsWay, isHeld },
  };
}

const namesOf = (changes: Changes) => Object.keys(changes) as (keyof Changes)[];
