import type { InformalJob } from '@/data/local-jobs/records';
import type { NewLocalJob } from '@/data/local-jobs/service';
import { parseAmount } from '@/i18n/formatters';
import { districtCity } from '@/i18n/places';

import type { PostJobDraft } from './post-job-draft';

/** A finished draft, as the server takes it. */
export function toCreateJobInput(draft: PostJobDraft): NewLocalJob {
  const budget = parseAmount(draft.budget);
  return {
    title: draft.title.trim(),
    description: draft.description.trim(),
    categoryId: draft.categoryId!,
    location: { city: districtCity([draft.district]), areaName: draft.district, country: 'Rwanda' },
    startDate: draft.startDate!,
    estimatedDuration: draft.estimatedDuration.trim(),
    ...(budget && { budget }),
    toolsProvided: draft.toolsProvided,
    toolsRequired: draft.toolsRequired,
    teamSizeNeeded: draft.teamSizeNeeded,
  };
}

/** Whether a job that has arrived is the one that was written, but for its tools, duration and team size. */
export const isSameWork = (job: InformalJob, written: NewLocalJob): boolean =>
  job.title === written.title &&
  job.description === written.description &&
  (job.budget ?? 0) === (written.budget ?? 0) &&
  job.location.areaName === written.location.areaName &&
  Date.parse(job.startDate) === Date.parse(written.startDate);
