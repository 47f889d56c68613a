export type Notifications = typeof import('expo-notifications');

/** Null where push is not to be had: merely loading the library can throw there. */
export const loadNotifications = (): Promise<Notifications | null> =>
  import('expo-notifications').catch(() => null);
