import { api } from '@/core/api/api';
import { dataOf, type Envelope } from '@/core/api/envelope';
import type { Availability, PublicWorker } from '@/core/worker/records';
import { pageResult, type PageResult } from '@/data/paging';

export interface TalentFilters {
  search: string;
  categoryId: number | null;
  district: string | null;
  availableOnly: boolean;
  minRating: 4 | 4.5 | null;
  /** Null puts the newest first. */
  sort: 'rating' | 'price_asc' | 'relevance' | null;
}

type ListReply = Envelope<PublicWorker[], { metaData?: { pages?: number; total?: number } }>;

/** Local workers as others see them; guests may look too. */
export const talentService = {
  search: async (
    filters: TalentFilters,
    page: number,
    signal?: AbortSignal,
  ): Promise<PageResult<PublicWorker>> => {
    const { data, metaData } = await api.get<ListReply>('informal-workers/all', {
      anonymous: true,
      query: {
        page,
        per_page: 10,
        search: filters.search.trim(),
        category: filters.categoryId,
        serviceArea: filters.district,
        availability: filters.availableOnly ? 'AVAILABLE' : null,
        minRating: filters.minRating,
        sort: filters.sort,
      },
      signal,
    });
    return pageResult(data?.map(settled), page, { total: metaData?.total, lastPage: metaData?.pages });
  },

  byId: (workerId: number, signal?: AbortSignal) =>
    api
      .get<Envelope<PublicWorker>>(`informal-workers/${workerId}`, { anonymous: true, signal })
      .then(dataOf)
      .then(settled),
};

/** An availability from a newer server promises nothing, and keeps nobody from asking. */
const settled = (worker: PublicWorker): PublicWorker =>
  worker && !AVAILABILITIES.includes(worker.effectiveAvailability)
    ? { ...worker, effectiveAvailability: 'BUSY' }
    : worker;

const AVAILABILITIES: readonly Availability[] = ['AVAILABLE', 'BUSY', 'UNAVAILABLE'];
