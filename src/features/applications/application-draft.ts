import { createDraft } from '@/core/drafts/createDraft';
import { keptWrites } from '@/core/query/form-write';
import type { Application } from '@/data/applications/records';
import type { ApplicationInput } from '@/data/applications/service';
import type { Repeatable } from '@/data/writes';

import type { Answers } from './screening';

type Sent = readonly Repeatable<ApplicationInput>[];

/** What somebody has answered and written for a job, until it is sent: the form may be left for the profile. */
interface ApplicationForm {
  answers: Answers;
  coverNote: string;
  /** What was sent while nobody knows whether it arrived. */
  unsettled: Sent;
  /** Sent from this phone since the person signed in. */
  isSent?: boolean;
}

const emptyForm: ApplicationForm = { answers: {}, coverNote: '', unsettled: [] };

const drafts = createDraft<Partial<Record<number, ApplicationForm>>>({
  name: 'Application',
  empty: {},
  lasts: 'until-sign-out',
});

export const ApplicationDraftProvider = drafts.Provider;

const formOf = (jobId: number) => drafts.read()[jobId] ?? emptyForm;
const change = (jobId: number, changes: Partial<ApplicationForm>) =>
  drafts.update({ [jobId]: { ...formOf(jobId), ...changes } });

/** An application goes on while its form is left, and locks it when it is opened again. */
const applicationWrites = keptWrites<Repeatable<ApplicationInput>, Application>((jobId) => ({
  read: () => formOf(jobId).unsettled,
  write: (unsettled) => change(jobId, { unsettled }),
}));

export function useApplicationForm(jobId: number) {
  const { answers, coverNote } = drafts.useDraft().draft[jobId] ?? emptyForm;
  return {
    answers,
    coverNote,
    change: (changes: Partial<ApplicationForm>) => change(jobId, changes),
    write: applicationWrites(jobId),
    /** It has arrived. */
    finish: () => drafts.update({ [jobId]: { ...emptyForm, isSent: true } }),
  };
}

/** The form itself finds out what became of what was sent from it, and tells. */
export const isApplicationUnsettled = (jobId: number) => formOf(jobId).unsettled.length > 0;

export const isApplicationSent = (jobId: number) => !!drafts.read()[jobId]?.isSent;
