import type { JobType } from './records';

/** The kinds of job that people can choose from, in this order. */
export const JOB_TYPE_FILTERS = ['All', 'Full-time', 'Contract', 'Internship', 'Freelance'] as const;

export type JobTypeFilter = (typeof JOB_TYPE_FILTERS)[number];

/** Behind "jobs.typeFilters." stands the text of each. */
export const JOB_TYPE_FILTER_KEYS = {
  All: 'all',
  'Full-time': 'fullTime',
  Contract: 'contract',
  Internship: 'internship',
  Freelance: 'freelance',
} as const satisfies Record<JobTypeFilter, string>;

/** "All" asks for no type. */
export const JOB_TYPE_QUERY: Partial<Record<JobTypeFilter, JobType>> = {
  'Full-time': 'FULL_TIME',
  Contract: 'CONTRACT',
  Internship: 'INTERNSHIP',
  Freelance: 'FREELANCE',
};
