import { existingScreens, routeExists } from './existing-routes';
import { screens } from './routes';

test('the table of screens knows every route file', () => {
  expect(existingScreens.filter((path) => !screens.some((screen) => screen === path))).toEqual([]);
});

test('an address is looked up by its route file', () => {
  expect(
    ['/', '/?from=start', '/bookings/12/rate?x=1', '/settings'].map((path) => routeExists(path as '/')),
  ).toEqual([true, true, true, true]);
});
