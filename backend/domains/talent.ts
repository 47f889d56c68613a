import type { ListedProfessional } from '@/data/explore/records';
import type { PlatformStatistics } from '@/data/statistics/records';
import { nonEmpty } from '../non-empty';
import { matches, page } from '../page';
import { found } from '../refuse';
import { call } from '../route';
import type { Professional, Worker } from '../tables/profiles';
import type { World } from '../world';
import { nameOf } from './people';
import { professionalStrength } from './professional-profile';
import { averageRating, isPublic, publicWorker } from './public-workers';
import { strengthOf } from './worker-profile';

/** What a search goes through: name, trades, services and skills, in every language. */
function textsOf(world: World, worker: Worker) {
  const trades = worker.categoryIds.flatMap((id) => Object.values(world.categories.get(id)!.labels));
  const skills = worker.skillIds.flatMap((id) => Object.values(world.skills.get(id)!.labels));
  const services = worker.serviceOfferings.flatMap(({ title, description }) => [title, description]);
  return [nameOf(world, worker.userId), worker.title, ...trades, ...skills, ...services];
}

const cheapest = ({ serviceOfferings, rate }: Worker) =>
  Math.min(...serviceOfferings.flatMap(({ price }) => price ?? []), ...(rate ? [rate] : []));

const orders: Record<string, (world: World, worker: Worker) => number> = {
  newest: (_world, { publishedAt }) => -Date.parse(publishedAt!),
  rating: (world, worker) => -averageRating(world, worker),
  price_asc: (_world, worker) => cheapest(worker),
  relevance: (_world, worker) => -strengthOf(worker, 'en').overallPercentage,
};

/** Lowest value first. */
function sortBy<Row extends { id: number }>(rows: Row[], value: (row: Row) => number): Row[] {
  const values = new Map(rows.map((row) => [row, value(row)]));
  // Two without a price are equal; their difference would be no number.
  return rows.sort((a, b) =>
    values.get(a) === values.get(b) ? a.id - b.id : values.get(a)! - values.get(b)!,
  );
}

const isListed = (world: World, { userId }: Professional) => world.accounts.get(userId)!.contactVerified;

export const talentCalls = [
  call('GET informal-workers/all', 'anyone', ({ world, query, locale }) => {
    const { search, category, serviceArea, availability, minRating, sort = 'newest' } = query;
    const rows = [...world.workers.values()].filter(
      (worker) =>
        isPublic(world, worker) &&
        (!category || worker.categoryIds.includes(Number(category))) &&
        (!serviceArea || worker.workLocation?.areaNames.includes(serviceArea)) &&
        (!availability || publicWorker(world, worker, locale).effectiveAvailability === availability) &&
        (!minRating || averageRating(world, worker) >= Number(minRating)) &&
        matches(search, textsOf(world, worker)),
    );
    const order = orders[sort] ?? orders.newest!;
    return page('C', query, sortBy(rows, order.bind(null, world)), (row) => publicWorker(world, row, locale));
  }),

  call('GET informal-workers/{id}', 'anyone', ({ world, params, locale }) => {
    const worker = found(world.workers.get(params.id));
    return publicWorker(world, found(isPublic(world, worker) && worker), locale);
  }),

  call('GET profiles/all', 'anyone', ({ world, query, locale }) => {
    const rows = [...world.professionals.values()].filter((profile) => isListed(world, profile));
    const completion = (profile: Professional) => -professionalStrength(profile, locale).overallPercentage;
    const record = ({ id, userId, title, photo }: Professional): ListedProfessional => ({
      id,
      user: { name: nameOf(world, userId) },
      title,
      ...nonEmpty({ photo }),
    });
    return page('C', query, sortBy(rows, completion), record);
  }),

  call('GET statistics/platform', 'anyone', ({ world }): PlatformStatistics => ({
    jobsPosted: [...world.jobs.values()].filter(({ status }) => status === 'OPEN').length,
  })),
];
