import type { JobSearch } from '@/data/jobs/service';
import type { Translate } from '@/i18n/keys';

/** What narrows the search for professional jobs, besides the text that one types. */
export type JobFilters = Omit<JobSearch, 'search'>;

export const DEFAULT_JOB_FILTERS: JobFilters = { type: 'All', industryId: null };

/** Whether somebody looks for jobs of their own choice, and not at those that are recommended. */
export const isBrowsing = (search: string, { type, industryId }: JobFilters): boolean =>
  search.trim() !== '' || type !== 'All' || industryId !== null;

export const resultsCount = (count: number, t: Translate): string | null =>
  count ? t('jobs.discover.count', { count }) : null;
