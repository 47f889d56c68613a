import { routeFiles } from './route-files';
import { screens } from './routes';

test('the table of screens and the route files say the same', () => {
  const paths = routeFiles
    .filter((file) => !/(_layout|\+not-found)\.tsx$/.test(file))
    .map((file) => file.replace(/^\.(.*?)(\/index)?\.tsx$/, '$1').replace('[contactId]', '[id]') || '/');
  expect(paths.sort()).toEqual([...screens].sort());
});
