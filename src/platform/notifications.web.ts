/** A browser gets no push. */
export const loadNotifications = async () => null;
