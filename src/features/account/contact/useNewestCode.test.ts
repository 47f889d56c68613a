import { renderHook } from '@testing-library/react-native';

import type { PressHandlers } from '@/core/query/useOnePress';

import { useNewestCode } from './useNewestCode';

test('digits that were corrected while an older check ran are checked next, and only their failure is told', () => {
  const running: [code: string, handlers: PressHandlers<string>][] = [];
  const check = (code: string, handlers: PressHandlers<string>) => {
    if (!running.length) running.push([code, handlers]); // one at a time, as the press guard has it
  };
  const { result } = renderHook(() => useNewestCode(check));
  const told = { onSuccess: jest.fn(), onError: jest.fn() };
  const fail = () => running.shift()![1].onError?.(new Error('Wrong'));

  result.current('111111', told);
  result.current('222222', told);
  fail();
  expect([running[0]?.[0], told.onError.mock.calls.length]).toEqual(['222222', 0]);
  fail();
  expect(told.onError).toHaveBeenCalledTimes(1);
});
