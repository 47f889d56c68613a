import { createWay } from './way';

test('nothing of a write that has failed goes on beside the next one', async () => {
  const signals: AbortSignal[] = [];
  const way = createWay();
  const save = async (signal: AbortSignal) => {
    signals.push(signal);
    if (signals.length === 1) throw new Error('Too long a text');
    return signal.aborted;
  };

  expect(await way.start(save)).toMatchObject({ kind: 'failed', isAwaited: true });
  expect(signals[0]!.aborted).toBe(true);
  expect(await way.start(save)).toMatchObject({ kind: 'done', result: false });
});
