import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { act } from '@testing-library/react-native';

import { router } from '@/core/links/links';

import { RoleTabs } from './RoleTabs';
import { WORKER_TABS } from './tabs';

test('Back leads from a tab to the home, and from one that was opened on top of a job to that job', async () => {
  const Empty = () => null;
  const app = renderRouter(
    {
      _layout: () => <Stack />,
      '(worker)/_layout': () => <RoleTabs tabs={WORKER_TABS} />,
      ...Object.fromEntries(WORKER_TABS.map(({ name }) => [`(worker)/${name}`, Empty])),
      'jobs/[id]': Empty,
    },
    { initialUrl: '/(worker)' },
  );
  const after = async (go: () => void) => {
    await act(async () => go());
    return app.getPathname();
  };
  expect(await after(() => router.navigate('/(worker)/profile'))).toBe('/profile');
  expect(await after(router.back)).toBe('/');

  await after(() => router.push('/jobs/1'));
  expect(await after(() => router.push('/(worker)/discover?q=Inzira'))).toBe('/discover');
  expect(await after(router.back)).toBe('/jobs/1');
  expect(await after(router.back)).toBe('/');
});
