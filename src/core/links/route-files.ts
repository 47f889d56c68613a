/** The name of every route file, as in "./bookings/[id].tsx". The build writes the list. */
// eslint-disable-next-line @typescript-eslint/no-require-imports
export const routeFiles: readonly string[] = require('route-names');
