import { api } from '@/core/api/api';
import { rowsOf, type Envelope } from '@/core/api/envelope';
import type { PublicWorker } from '@/core/worker/records';
import { firstName } from '@/i18n/first-name';

import type { ListedProfessional } from './records';

/** One tile of the people whom guests see. */
export interface ExplorePerson {
  key: string;
  lane: 'professional' | 'local';
  name: string;
  title: string;
  photo?: string | null;
}

type ListedWorker = Pick<PublicWorker, 'id' | 'user' | 'title' | 'localizedTitle' | 'photo'>;

export const exploreService = {
  /** Half of the people are better than an error: it fails only when both lists do. */
  people: async (signal?: AbortSignal): Promise<ExplorePerson[]> => {
    const list = <Row>(path: string, sort: string) =>
      api.get<Envelope<Row[]>>(path, { anonymous: true, query: { page: 1, per_page: 18, sort }, signal });
    const [professionals, workers] = await Promise.allSettled([
      list<ListedProfessional>('profiles/all', 'profile_completion_percentage.desc'),
      list<ListedWorker>('informal-workers/all', 'relevance'),
    ]);
    if (professionals.status === 'rejected' && workers.status === 'rejected') throw professionals.reason;
    return toPeople(
      professionals.status === 'fulfilled' ? rowsOf(professionals.value.data) : [],
      workers.status === 'fulfilled' ? rowsOf(workers.value.data) : [],
    );
  },
};

/** Professionals first. Nobody is shown without a name and a title. */
function toPeople(professionals: ListedProfessional[], workers: ListedWorker[]): ExplorePerson[] {
  const tiles: ExplorePerson[] = [
    ...professionals.map(({ id, user, title, photo }) => ({
      key: `professional-${id}`,
      lane: 'professional' as const,
      name: firstName(user?.name),
      title: title ?? '',
      photo,
    })),
    ...workers.map(({ id, user, title, localizedTitle, photo }) => ({
      key: `local-${id}`,
      lane: 'local' as const,
      name: firstName(user?.name),
      title: localizedTitle || title,
      photo,
    })),
  ];
  return tiles.filter(({ name, title }) => name && title);
}
