import { createDraft } from '@/core/drafts/createDraft';

import type { Answers } from './screening';

/** What somebody has answered and written for a job, until it is sent: the form may be left for the profile. */
interface ApplicationForm {
  answers: Answers;
  coverNote: string;
  /** Sent from this phone since the person signed in. */
  isSent?: boolean;
}

const emptyForm: ApplicationForm = { answers: {}, coverNote: '' };

const drafts = createDraft<Partial<Record<number, ApplicationForm>>>({
  name: 'Application',
  empty: {},
  lasts: 'until-sign-out',
});

export const ApplicationDraftProvider = drafts.Provider;

export function useApplicationForm(jobId: number) {
  const form = drafts.useDraft().draft[jobId] ?? emptyForm;
  return {
    ...form,
    change: (changes: Partial<ApplicationForm>) => drafts.update({ [jobId]: { ...form, ...changes } }),
    finish: () => drafts.update({ [jobId]: { ...emptyForm, isSent: true } }),
  };
}

export const isApplicationSent = (jobId: number) => !!drafts.read()[jobId]?.isSent;
