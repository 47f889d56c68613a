import { useMutation, useQueryClient } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { ApiError, requestTimedOut } from '@/core/api/api-error';

import { QueryProvider } from './QueryProvider';
import { useSubmit } from './useSubmit';

let mockReport = (_isConnected: boolean) => {};
jest.mock('@/platform/network-state', () => ({
  watchNetworkState: (listener: typeof mockReport) => {
    mockReport = listener;
    return () => {};
  },
}));
const connect = (isConnected: boolean) => act(() => mockReport(isConnected));

interface Booking {
  notes: string;
  idempotencyKey?: string;
}

const cleanUps: (() => void)[] = [];
afterEach(() => cleanUps.forEach((cleanUp) => cleanUp()));

/** A form over a server that answers as `answers` tells, one for each write. */
async function openForm(...answers: (() => Promise<string>)[]) {
  const sent: Booking[] = [];
  const keys: (string | undefined)[] = [];
  const create = async (booking: Booking) => {
    sent.push(booking);
    keys.push(booking.idempotencyKey);
    return (answers.shift() ?? accept)();
  };
  const form = renderHook(
    () => ({ client: useQueryClient(), submit: useSubmit(useMutation({ mutationFn: create }).mutateAsync) }),
    { wrapper: QueryProvider },
  );
  const { client } = form.result.current;
  cleanUps.push(() => client.clear()); // finished writes would keep the test's process alive
  const handlers = { onSuccess: jest.fn(), onError: jest.fn() };
  const press = (notes: string) => form.result.current.submit({ notes }, handlers);
  const submit = async (notes: string) => {
    const ended = handlers.onSuccess.mock.calls.length + handlers.onError.mock.calls.length;
    act(() => press(notes));
    await waitFor(() =>
      expect(handlers.onSuccess.mock.calls.length + handlers.onError.mock.calls.length).toBe(ended + 1),
    );
  };
  return { ...form, ...handlers, sent, keys, press, submit };
}

const accept = async () => 'made';
const refuse = async () => Promise.reject(new ApiError('Too late.', 409));
const loseAnswer = async () => Promise.reject(requestTimedOut());

test('impatient presses send nothing more, a later one does', async () => {
  const { press, keys, onSuccess } = await openForm();

  act(() => {
    press('Tap drips');
    press('Tap drips');
  });
  await waitFor(() => expect(onSuccess).toHaveBeenCalledWith('made'));
  act(() => press('Tap drips'));
  expect(keys).toHaveLength(1);

  await new Promise((resolve) => setTimeout(resolve, 1000));
  act(() => press('Tap drips'));
  await waitFor(() => expect(new Set(keys).size).toBe(2));
});

test('a write keeps its key while nobody knows whether it landed, changed or not', async () => {
  const { submit, keys } = await openForm(loseAnswer, loseAnswer, refuse, refuse, accept);

  for (const notes of ['one', 'edited', 'edited', 'edited', 'edited']) await submit(notes);

  const [first, edited, refused, again, accepted] = keys;
  expect([edited, refused]).toEqual([first, first]);
  expect(new Set([first, again, accepted]).size).toBe(3);
});

test('what did arrive is shown when it was corrected too late', async () => {
  const refuseKey = async () => Promise.reject(new ApiError('Used.', 409, {}, 'r', 'IDEMPOTENCY_KEY_REUSED'));
  const { submit, sent, onSuccess } = await openForm(loseAnswer, loseAnswer, refuseKey, refuseKey, accept);

  for (const notes of ['one', 'two', 'three']) await submit(notes);

  expect(sent.map(({ notes }) => notes)).toEqual(['one', 'two', 'three', 'one', 'two']);
  expect(new Set(sent.map(({ idempotencyKey }) => idempotencyKey)).size).toBe(1);
  expect(onSuccess).toHaveBeenCalledWith('made');
});

test('a form that is left is neither sent later nor leads anywhere', async () => {
  const held = await openForm();
  connect(false);
  act(() => held.press('Tap drips'));
  held.unmount();

  let answer = (_: string) => {};
  const sent = await openForm(() => new Promise((resolve) => (answer = resolve)));
  connect(true);
  act(() => sent.press('Tap drips'));
  await waitFor(() => expect(sent.keys).toHaveLength(1));
  sent.unmount();
  await act(async () => answer('made'));

  expect(held.keys).toEqual([]);
  expect(sent.onSuccess).not.toHaveBeenCalled();
});
