import type { Translate } from '@/i18n/keys';

/** Below it an applicant is turned away for good. The server does the scoring. */
const SCREENING_PASS_PERCENT = 50;

export const screeningWarning = (count: number, t: Translate) =>
  t('jobs.screening.warning', { count, pass: SCREENING_PASS_PERCENT });
