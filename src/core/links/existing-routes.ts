import { routeFiles } from './route-files';
import type { AppPath } from './routes';

/** `./(auth)/onboarding/local/index.tsx` serves `/(auth)/onboarding/local`. */
export const existingScreens: readonly string[] = routeFiles
  .filter((file) => !/(_layout|\+not-found)\.tsx$/.test(file))
  .map((file) => file.replace(/^\.(.*?)(\/index)?\.tsx$/, '$1').replace('[contactId]', '[id]') || '/');

/** Whether a screen is there yet: a tab, card or button that leads elsewhere stays out. */
export const routeExists = (path: AppPath): boolean => existingScreens.includes(screenOf(path));

/** `/bookings/12/rate?x=1` is served by `/bookings/[id]/rate`. */
const screenOf = (path: AppPath) => path.replace(/\?.*/, '').replace(/\/\d+(?=\/|$)/, '/[id]');
