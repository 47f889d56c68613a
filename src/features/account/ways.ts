import { routeExists } from '@/core/links/existing-routes';
import { router, type AppPath } from '@/core/links/links';

/** The way back; without one, as after a reload, "/" knows where the person belongs. */
export const goBack = () => (router.canGoBack() ? router.back() : router.replace('/'));

/** On to the next step of an account, which takes this screen's place. */
export const goOn = (path: AppPath) => router.replace(routeExists(path) ? path : '/');
