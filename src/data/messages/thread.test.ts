import { message } from '../../../test/records';
import { withNewestPage, withOlderPage, type DeliveryStatus, type ThreadMessage } from './thread';

/** The server's row, sent so many minutes after ten. */
const stored = (id: number, changes: Partial<ThreadMessage> = {}): ThreadMessage =>
  message({ id, clientId: `m-${id}`, sentAt: `2026-05-14T10:${id}:00.000Z`, ...changes });

/** The phone's own row of the message that the server stores under this id. */
const pending = (id: number, deliveryStatus: DeliveryStatus): ThreadMessage => ({
  ...stored(id),
  id: -id,
  deliveryStatus,
});

const ids = (thread: ThreadMessage[]) => thread.map(({ id }) => id);

test.each<[string, ThreadMessage[], ThreadMessage[], number[]]>([
  ['fills an empty conversation', [], [stored(20), stored(21)], [20, 21]],
  ['drops the older pages', [stored(10), stored(11), stored(20)], [stored(20), stored(21)], [20, 21]],
  [
    'keeps what is on its way at the end, whatever the phone’s clock says',
    [pending(21, 'sending')],
    [stored(20), stored(22)],
    [20, 22, -21],
  ],
  ['keeps what failed, when nothing was ever stored', [pending(21, 'failed')], [], [-21]],
  ['puts the server’s row in the place of the phone’s', [pending(21, 'queued')], [stored(21)], [21]],
  ['keeps what arrived after it was put together', [stored(20), stored(21)], [stored(20)], [20, 21]],
  [
    'shows a message once whose answer came before the page',
    [stored(20), stored(21), pending(21, 'sending')],
    [stored(20)],
    [20, 21],
  ],
])('the newest page %s', (_what, cached, page, expected) => {
  expect(ids(withNewestPage(cached, page))).toEqual(expected);
});

test('a message that was read while the page was on its way stays read', () => {
  const readAt = '2026-05-14T11:00:00.000Z';
  expect(withNewestPage([stored(20, { readAt })], [stored(20)])).toEqual([stored(20, { readAt })]);
});

test('who has read a message has read those before it, and not those after it', () => {
  const readAt = '2026-05-14T11:00:00.000Z';
  const thread = withOlderPage(
    [stored(22, { readAt }), stored(23)],
    [stored(20), stored(21, { senderId: 9 })],
  );
  expect(thread.map((row) => !!row.readAt)).toEqual([true, false, true, false]);
});

test('messages of the same moment stand as the server has stored them', () => {
  const sentAt = '2026-05-14T10:20:00.000Z';
  expect(
    ids(withOlderPage([stored(21, { sentAt })], [stored(22, { sentAt }), stored(20, { sentAt })])),
  ).toEqual([20, 21, 22]);
});

test('an older page goes in front, around what is there already', () => {
  const thread = [stored(18), stored(20), pending(21, 'sending')];
  expect(ids(withOlderPage(thread, [stored(17), stored(18), stored(19)]))).toEqual([17, 18, 19, 20, -21]);
});
