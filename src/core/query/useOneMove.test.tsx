import { act, renderHook, waitFor } from '@testing-library/react-native';

import { ApiError, requestTimedOut } from '@/core/api/api-error';
import { showAlert } from '@/platform/alert';

import { QueryProvider } from './QueryProvider';
import { useOneMove } from './useOneMove';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
let mockReport = (_isConnected: boolean) => {};
jest.mock('@/platform/network-state', () => ({
  watchNetworkState: (listener: typeof mockReport) => {
    mockReport = listener;
    return () => {};
  },
}));
const connect = (isConnected: boolean) => act(() => mockReport(isConnected));

const sent: string[] = [];
const ends: Record<string, { answer: () => void; refuse: (error: Error) => void }> = {};
beforeEach(() => {
  sent.length = 0;
  jest.mocked(showAlert).mockClear();
});

const openRow = (thing: string) =>
  renderHook(() => useOneMove(thing, 'Couldn’t update'), { wrapper: QueryProvider });
type Row = ReturnType<typeof openRow>;

/** Presses one of a row's buttons; `ends` then gives the answer. */
interface Answers {
  landed?: boolean | 'unknown';
  onDone?: () => void;
}
const press = (row: Row, what: string, { landed = false, onDone }: Answers = {}) =>
  act(() => {
    const write = () => {
      sent.push(what);
      return new Promise<void>((answer, refuse) => (ends[what] = { answer, refuse }));
    };
    const look = async () => (landed === 'unknown' ? Promise.reject(requestTimedOut()) : landed);
    void row.result.current.move({ what, write, landed: look, onDone });
  });

test('rows answer independently, and each only once at a time', async () => {
  const [first, second] = [openRow('booking 1'), openRow('booking 2')];
  press(first, 'accept 1');
  press(first, 'decline 1');
  press(second, 'accept 2');
  expect(sent).toEqual(['accept 1', 'accept 2']);
  expect([first, second].map(({ result }) => result.current.moving)).toEqual(['accept 1', 'accept 2']);

  await act(async () => ends['accept 2']!.answer());
  expect([first, second].map(({ result }) => result.current.moving)).toEqual(['accept 1', undefined]);
  await act(async () => ends['accept 1']!.answer());
});

test('the newest answer that waits for a connection is sent, also from another screen', async () => {
  const list = openRow('booking 3');
  connect(false);
  press(list, 'accept 3');
  list.unmount();
  const detail = openRow('booking 3');
  expect(detail.result.current).toMatchObject({ moving: 'accept 3', isOnItsWay: false });
  press(detail, 'decline 3');
  detail.unmount();

  connect(true);
  await waitFor(() => expect(sent).toEqual(['decline 3']));
  await act(async () => ends['decline 3']!.refuse(new ApiError('It was cancelled.', 409)));
  expect(jest.mocked(showAlert).mock.calls).toEqual([['Couldn’t update', 'It was cancelled.']]);
});

test('a move whose answer got lost counts when the server has it, and the next press asks first', async () => {
  const row = openRow('booking 4');
  const onDone = jest.fn();
  press(row, 'pause', { landed: true, onDone });
  await act(async () => ends.pause!.refuse(requestTimedOut()));
  expect([onDone.mock.calls.length, jest.mocked(showAlert).mock.calls]).toEqual([1, []]);

  press(row, 'accept', { landed: 'unknown' });
  await act(async () => ends.accept!.refuse(requestTimedOut()));
  expect(showAlert).toHaveBeenCalledTimes(1);
  await act(async () => press(row, 'accept', { landed: true, onDone }));
  expect([sent, onDone.mock.calls.length]).toEqual([['pause', 'accept'], 2]);
  press(row, 'start');
  expect(sent).toEqual(['pause', 'accept', 'start']);
  await act(async () => ends.start!.answer());
});
