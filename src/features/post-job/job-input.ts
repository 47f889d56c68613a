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
