import { api } from '@/core/api/api';
import { dataOf, rowsOf, type Envelope } from '@/core/api/envelope';
import type { CursorPage } from '@/data/paging';

import { JOB_TYPE_QUERY, type JobTypeFilter } from './job-types';
import type { Job, JobMatchSummary } from './records';

export interface JobFilters {
  search: string;
  type: JobTypeFilter;
  industryId: number | null;
}

type SearchReply = Envelope<Job[], { metaData?: { nextCursor?: string | null } }>;
type RecommendedReply = Envelope<Job[], { metaData?: { matchCount?: number } }>;

/** Professional jobs; guests may look at them too. */
export const jobsService = {
  latest: (signal?: AbortSignal) =>
    api.get<Envelope<Job[]>>('jobs/latest', { anonymous: true, query: { take: 10 }, signal }).then(dataOf),

  /** Those that suit the profile of the person signed in, and how many there are in all. */
  recommended: async (signal?: AbortSignal) => {
    const { data, metaData } = await api.get<RecommendedReply>('jobs/recommended', {
      query: { per_page: 20 },
      signal,
    });
    return { items: rowsOf(data), matchCount: metaData?.matchCount ?? 0 };
  },

  search: async (
    { search, type, industryId }: JobFilters,
    cursor?: string | null,
    signal?: AbortSignal,
  ): Promise<CursorPage<Job>> => {
    const { data, metaData } = await api.get<SearchReply>('jobs/all', {
      anonymous: true,
      query: {
        limit: 20,
        cursor,
        status: 'OPEN',
        search: search.trim(),
        type: JOB_TYPE_QUERY[type],
        industryId,
      },
      signal,
    });
    return { items: rowsOf(data), nextCursor: metaData?.nextCursor ?? null };
  },

  /** For those who are signed in also how well the job suits them. */
  byId: async (id: number, signal?: AbortSignal): Promise<Job> => {
    const job = dataOf(await api.get<Envelope<Job>>(`jobs/${id}`, { signal }));
    const { skills, screeningQuestions } = job; // left out where there are none
    return { ...job, skills: rowsOf(skills), screeningQuestions: rowsOf(screeningQuestions) };
  },

  save: async (id: number): Promise<void> => {
    await api.post(`jobs/${id}/save`, {});
  },
};

export const jobMatchService = {
  summary: (signal?: AbortSignal) =>
    api.get<Envelope<JobMatchSummary>>('jobs/match-summary', { signal }).then(dataOf),
};
