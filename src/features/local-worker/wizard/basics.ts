import type { WizardDraft } from './wizard-draft';
import { BIO_MIN } from './steps';

export const BIO_MAX = 600;

/** Named like their texts. */
export type BasicsError = 'name' | 'title' | 'bio' | 'years' | 'noSkill';

const isRight: Record<Exclude<BasicsError, 'noSkill'>, (draft: WizardDraft) => boolean> = {
  name: ({ name }) => !!name.trim(),
  title: ({ title, categoryId }) => !!title && categoryId !== null,
  bio: ({ bio }) => bio.trim().length >= BIO_MIN,
  years: ({ yearsExperience }) => /^\d+$/.test(yearsExperience.trim()),
};

/** The field that each is about. */
export const BASICS_FIELDS: Record<BasicsError, keyof WizardDraft> = {
  name: 'name',
  title: 'title',
  bio: 'bio',
  years: 'yearsExperience',
  noSkill: 'title',
};

/** What keeps the first step from being saved. A trade without skills can't be taken up. */
export function basicsErrors(draft: WizardDraft, hasNoSkill: boolean): BasicsError[] {
  const errors = (['name', 'title', 'bio', 'years'] as const).filter((field) => !isRight[field](draft));
  if (!hasNoSkill) return errors;
  return errors.includes('title')
    ? errors.map((error) => (error === 'title' ? 'noSkill' : error))
    : [...errors, 'noSkill'];
}

/** What of it still stands after a change. */
export const remainingErrors = (errors: BasicsError[], draft: WizardDraft, changes: Partial<WizardDraft>) =>
  errors.filter((error) =>
    error === 'noSkill' ? !('categoryId' in changes) : !isRight[error]({ ...draft, ...changes }),
  );

/** "1a23" typed into the years is 12. */
export const yearsTyped = (text: string) => text.replace(/\D/g, '').slice(0, 2);
