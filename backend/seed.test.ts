import { withBackend } from '../test/with-backend';
import { seed } from './seed';
import { createWorld, type World } from './world';

const HOUR = 3_600_000;

const statusesOf = (table: Map<number, { status: string }>, isMine: (row: any) => boolean = () => true) => {
  const statuses = [...table.values()].filter(isMine).map(({ status }) => status);
  return { count: statuses.length, kinds: new Set(statuses).size };
};

test.each(['00:02', '06:30', '12:00', '19:15', '23:58'])('the demo world is whole at %s', (time) => {
  const start = Date.parse(`2026-03-02T${time}:00+02:00`);
  const world: World = createWorld({ now: () => start, accessTokenSeconds: 900, cvPauseMs: 0 });
  seed(world);
  const jean = [...world.workers.values()].find(({ userId }) => userId === 2)!.id;
  expect(statusesOf(world.bookings, ({ employerId }) => employerId === 1)).toEqual({ count: 14, kinds: 9 });
  expect(statusesOf(world.bookings, ({ workerId }) => workerId === jean)).toEqual({ count: 14, kinds: 9 });
  expect(statusesOf(world.proposals, ({ workerId }) => workerId === jean)).toEqual({ count: 12, kinds: 5 });
  expect(statusesOf(world.localJobs, ({ employerId }) => employerId === 1)).toEqual({ count: 13, kinds: 5 });
  expect(statusesOf(world.applications, ({ userId }) => userId === 3)).toEqual({ count: 13, kinds: 13 });

  const types = new Set([...world.notifications.values()].map(({ type }) => type));
  expect(types.size).toBe(14);
  const moments = [...world.bookings.values()].flatMap(({ statusHistory }) =>
    statusHistory.map(({ timestamp }) => timestamp),
  );
  expect(moments.filter((moment) => Date.parse(moment) > start)).toEqual([]);
  const expired = [...world.bookings.values()].filter(
    ({ status, expiresAt }) => status === 'PENDING' && Date.parse(expiresAt!) < start + HOUR,
  );
  expect(expired).toEqual([]);
});

describe('what people find', () => {
  const backend = withBackend();

  test.each([
    [1, 'informal-jobs/mine', 13],
    [1, 'informal-bookings/employer', 14],
    [1, 'informal-bookings/employer?status=AWAITING_CONFIRMATION', 2],
    [2, 'informal-bookings/worker', 14],
    [2, 'informal-applications/my-applications', 12],
    [6, 'informal-bookings/employer', 0],
    [6, 'informal-jobs/mine', 0],
    [undefined, 'informal-jobs', 24],
    [undefined, 'informal-workers/all', 35],
    [undefined, 'profiles/all', 24],
  ])('%s: %s has %i', async (person, list, total) => {
    const token = person ? (await backend.signIn(person)).access_token : undefined;
    const { reply } = await backend.call(`GET ${list}`, { token });
    expect((reply.meta ?? reply.metaData).total).toBe(total);
  });

  test('nothing that guests see tells how to reach somebody, or an answer', async () => {
    const lists = ['informal-jobs', 'informal-workers/all', 'profiles/all', 'jobs/all'];
    for (const list of lists) {
      const { data } = await backend.call(`GET ${list}?per_page=100&limit=100`);
      const single = list === 'profiles/all' ? [] : [`${list.replace('/all', '')}/${data[0].id}`];
      const texts = [data, ...(await Promise.all(single.map((path) => backend.call(`GET ${path}`))))];
      expect(JSON.stringify(texts)).not.toMatch(/\+250|@|rightAnswers|cvUrl|references"|"document/);
    }
  });

  test.each([
    [
      'sort=price_asc',
      ({ serviceOfferings, rate }: any) =>
        Math.min(...[...serviceOfferings, { price: rate }].flatMap(({ price }) => price ?? [])),
    ],
    ['sort=rating', ({ averageRating }: any) => -averageRating],
  ])('workers come in the order of %s', async (sort, value) => {
    const { data } = await backend.call(`GET informal-workers/all?per_page=20&${sort}`);
    const values = data.map(value);
    expect(values).toEqual(values.toSorted((a: number, b: number) => a - b));
  });

  test('a search finds a trade in every language, with all its words', async () => {
    const find = async (words: string) =>
      (await backend.call(`GET informal-workers/all?search=${encodeURIComponent(words)}`)).reply.metaData
        .total;
    expect(await find('PLOMBIER')).toBe(await find('plumber'));
    expect(await find('plumber habimana')).toBe(1);
    expect(await find('plumber claudine')).toBe(0);
  });
});
