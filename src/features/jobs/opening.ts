import { routeExists } from '@/core/links/existing-routes';
import { router, type AppPath } from '@/core/links/links';

/** What a press on a record does: nothing while its screen is still to come. */
export const opening = (path: AppPath) => (routeExists(path) ? () => router.navigate(path) : undefined); // a second quick press opens nothing more
