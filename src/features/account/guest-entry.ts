import { router } from '@/core/links/links';

/** Where a guest who wants to act goes on. Back leads to what they were looking at. */
export const guestEntry = {
  join: () => router.push('/(auth)/language'),
  login: () => router.push('/(auth)/phone?mode=signin'),
};
