import { router, type AppPath } from '@/core/links/links';

import { clearSignup } from './sign-up/signup-draft';
import { beginSignIn } from './useSigningIn';

/** The phone may have been handed on: nothing that the last person typed or sent concerns whoever begins now. */
const begin = (path: AppPath) => () => {
  beginSignIn();
  void clearSignup();
  router.push(path);
};

/** Where a guest who wants to act goes on. Back leads to what they were looking at. */
export const guestEntry = {
  join: begin('/(auth)/language'),
  login: begin('/(auth)/phone?mode=signin'),
};
