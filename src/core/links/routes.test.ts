import { readdirSync } from 'node:fs';

import { missingScreens, routeExists } from './existing-routes';
import { screens } from './routes';

test('the table of screens and the route files say the same', () => {
  const files = readdirSync('src/routes', { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.tsx') && !/(_layout|\+not-found)\.tsx$/.test(file))
    .map((file) =>
      `/${file.replaceAll('\\', '/')}`.replace(/\.tsx$/, '').replace(/(?<=.)\/index$|(?<=^\/)index$/, ''),
    )
    .map((path) => path.replace('[contactId]', '[id]'));
  expect(files.sort()).toEqual(screens.filter((screen) => !missingScreens.includes(screen)).sort());
});

test('an address is looked up by its route file', () => {
  expect(routeExists('/')).toBe(true);
  expect(routeExists('/?from=start')).toBe(true);
});
