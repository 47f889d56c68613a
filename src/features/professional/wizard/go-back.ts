import { router, type AppPath } from '@/core/links/links';

/** Back; or to `step`, when the app was opened at this one. */
export const goBackOrTo = (step: AppPath) => (router.canGoBack() ? router.back() : router.replace(step));
