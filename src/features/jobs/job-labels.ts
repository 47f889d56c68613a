import type { Job, JobType } from '@/data/jobs/records';
import type { StatusDisplay, StatusTone } from '@/design/StatusChip';
import type { Translate } from '@/i18n/keys';

// How every screen that shows a professional job words it.

/** The kind of job, however it is written: "Full-time", "full time", "FULL_TIME". */
export function jobType(type: string | undefined, t: Translate): StatusDisplay {
  const written = type ?? '';
  const known = written
    .trim()
    .toUpperCase()
    .replace(/[\s-]+/g, '_');
  return isJobType(known)
    ? { label: t(`jobs.types.${known}`), tone: tones[known] }
    : { label: written.replaceAll('_', ' '), tone: 'neutral' };
}

export const jobCompanyName = ({ company, user }: Pick<Job, 'company' | 'user'>, t: Translate): string =>
  company?.name || user?.name || t('jobs.fallbackEmployer');

export const workMode = (isRemote: boolean, t: Translate): string =>
  t(isRemote ? 'jobs.remote' : 'jobs.onSite');

/** The employer, and where the work is. */
export const jobSubtitle = (employer: string, location?: string): string => inOneLine(employer, location);

/** What there is of some short texts; empty when there is nothing. */
export const inOneLine = (...texts: (string | null | undefined)[]): string =>
  texts
    .map((text) => text?.trim())
    .filter(Boolean)
    .join(' · ');

const tones: Record<JobType, StatusTone> = {
  FULL_TIME: 'success',
  CONTRACT: 'warning',
  INTERNSHIP: 'info',
  FREELANCE: 'progress',
  GIG: 'progress',
};

const isJobType = (type: string): type is JobType => Object.hasOwn(tones, type);
