import { routeExists } from './existing-routes';
import { router, type AppPath } from './links';

/** What a press on a card or record does: nothing while its screen is still to come. */
export const opening = (path: AppPath) => (routeExists(path) ? () => router.navigate(path) : undefined); // a second quick press opens nothing more
