import type { ProposalInput } from '@/data/applications/service';
import type { InformalJob } from '@/data/local-jobs/records';
import { readMoment, workDaysAhead } from '@/i18n/calendar';
import { parseAmount } from '@/i18n/formatters';
import type { Translate } from '@/i18n/keys';

type PreferredTime = ProposalInput['availability']['preferredTime'];
export const PREFERRED_TIMES: readonly PreferredTime[] = ['Morning', 'Afternoon', 'Flexible'];

/** What the worker has put into the form. */
export interface ProposalDraft {
  /** As typed: "35,000". */
  amount: string;
  /** One of the start days on offer; null for the first of them. */
  startDate: string | null;
  preferredTime: PreferredTime;
  /** With the worker. */
  teamSize: number;
  tools: string[];
  note: string;
}

export const NEW_PROPOSAL: ProposalDraft = {
  amount: '',
  startDate: null,
  preferredTime: 'Flexible',
  teamSize: 1,
  tools: [],
  note: '',
};

export interface StartDay {
  /** An ISO text with the job's own time of day. */
  value: string;
  isJobStart: boolean;
}

/**
 * Seven days to choose from, the first when the job starts, or today if that day has gone by. What was chosen before
 * the client moved the job's start stays on offer.
 */
export function startDays(
  { startDate }: Pick<InformalJob, 'startDate'>,
  now: Date | number,
  chosen: string | null = null,
): StartDay[] {
  const start = startDate ? readMoment(startDate) : null;
  if (!start) return [];
  const gone = Math.max(0, -workDaysAhead(start, now));
  const days = Array.from({ length: 7 }, (_, index) => ({
    value: new Date(start.getTime() + (gone + index) * 86_400_000).toISOString(),
    isJobStart: gone + index === 0,
  }));
  const isOffered = !chosen || days.some(({ value }) => value === chosen);
  return isOffered || workDaysAhead(new Date(chosen), now) < 0
    ? days
    : [...days, { value: chosen, isJobStart: false }];
}

/** The chosen one of the days on offer. */
export const startDayOf = ({ startDate }: ProposalDraft, days: readonly StartDay[]): StartDay | undefined =>
  days.find(({ value }) => value === startDate) ?? days[0];

/** All tools that the job speaks of, whoever is to bring them. */
export const toolsOf = ({ toolsRequired, toolsProvided }: InformalJob): string[] => [
  ...new Set([...toolsRequired, ...toolsProvided]),
];

export function proposalErrors({ amount }: ProposalDraft, days: readonly StartDay[], t: Translate): string[] {
  const errors: string[] = [];
  if (!parseAmount(amount)) errors.push(t('localJobs.apply.errors.rate'));
  if (!days.length) errors.push(t('localJobs.apply.errors.startDate'));
  return errors;
}

/** What is sent. Without a choice the job's start goes back as the client wrote it. */
export const proposalInput = (
  draft: ProposalDraft,
  job: InformalJob,
  { value, isJobStart }: StartDay,
): ProposalInput => ({
  proposedRate: parseAmount(draft.amount) ?? 0,
  availability: {
    startDate: isJobStart && !draft.startDate ? job.startDate : value,
    preferredTime: draft.preferredTime,
    flexibleHours: draft.preferredTime === 'Flexible',
  },
  toolsAvailable: draft.tools.filter((tool) => toolsOf(job).includes(tool)), // the client may have changed them
  teamSize: draft.teamSize,
  notes: draft.note.trim() || undefined,
});
