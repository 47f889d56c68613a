import type { AppPath } from '@/core/links/links';
import { blockPillTone, type BlockTone } from '@/design/block-tones';
import { readMoment, workDaysAhead } from '@/i18n/calendar';
import type { Translate } from '@/i18n/keys';

import type { PostJobDraft } from './post-job-draft';

export const POST_JOB_STEPS = ['basics', 'where', 'review'] as const;
export type PostJobStep = (typeof POST_JOB_STEPS)[number];

export const POST_JOB_TONES: Record<PostJobStep, BlockTone> = { basics: 'lime', where: 'sky', review: 'ink' };

export const postJobScreens = {
  basics: '/post-job',
  where: '/post-job/where',
  review: '/post-job/review',
} as const satisfies Record<PostJobStep, AppPath>;

export const postJobPillTone = (step: PostJobStep) => blockPillTone(POST_JOB_TONES[step]);

export const postJobStepNumber = (step: PostJobStep): number => POST_JOB_STEPS.indexOf(step) + 1;

const DESCRIPTION_MIN = 30;
export const DESCRIPTION_MAX = 1200;
const TITLE_MIN = 5;

/** What to say at a field, in the order of the fields. */
export type PostJobErrors = Partial<Record<keyof PostJobDraft, string>>;

export function validateBasics(
  { title, categoryId, description, startDate }: PostJobDraft,
  t: Translate,
): PostJobErrors {
  return {
    ...(title.trim().length < TITLE_MIN && { title: t('postJob.errors.title') }),
    ...(!categoryId && { categoryId: t('postJob.errors.category') }),
    ...(description.trim().length < DESCRIPTION_MIN && {
      description: t('postJob.errors.description', { count: DESCRIPTION_MIN }),
    }),
    ...(!isStillAhead(startDate) && { startDate: t('postJob.errors.startDate') }),
  };
}

/** A draft can lie for weeks, until the day that was chosen has gone by. */
function isStillAhead(day: string | null): boolean {
  const date = readMoment(day ?? NaN);
  return !!date && workDaysAhead(date) >= 0;
}

export function validateWhere(
  { district, estimatedDuration, teamSizeNeeded }: PostJobDraft,
  t: Translate,
): PostJobErrors {
  return {
    ...(!district.trim() && { district: t('postJob.errors.district') }),
    ...(!estimatedDuration.trim() && { estimatedDuration: t('postJob.errors.duration') }),
    ...(!(Number.isInteger(teamSizeNeeded) && teamSizeNeeded >= 1) && {
      teamSizeNeeded: t('postJob.errors.teamSize'),
    }),
  };
}

/** The step that keeps the job from being posted. */
export function firstIncompletePostJobStep(draft: PostJobDraft, t: Translate): 'basics' | 'where' | null {
  const isComplete = (errors: PostJobErrors) => !Object.keys(errors).length;
  if (!isComplete(validateBasics(draft, t))) return 'basics';
  return isComplete(validateWhere(draft, t)) ? null : 'where';
}
