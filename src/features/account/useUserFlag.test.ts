import { act, renderHook, waitFor } from '@testing-library/react-native';

import { getItem, setItem } from '@/platform/secure-store';

import { useUserFlag } from './useUserFlag';

const flagOf = (userId?: number) => renderHook(() => useUserFlag('phone-nudge-dismissed', userId)).result;

test('a flag is one user’s, known at once wherever it is shown, and kept on the phone', async () => {
  await setItem('norvelith.phone-nudge-dismissed.1.v1', '1');
  const [stored, fresh, elsewhere, nobody] = [flagOf(1), flagOf(2), flagOf(2), flagOf()];
  expect(fresh.current.isSet).toBeUndefined();
  await waitFor(() => expect([stored, fresh].map(({ current }) => current.isSet)).toEqual([true, false]));

  act(() => {
    fresh.current.set();
    nobody.current.set();
  });
  expect([elsewhere, nobody].map(({ current }) => current.isSet)).toEqual([true, undefined]);
  expect(await getItem('norvelith.phone-nudge-dismissed.2.v1')).toBe('1');
});
