import type { EducationInput, ExperienceInput } from '@/data/professional-profile/records';
import type { Translate } from '@/i18n/keys';

import { periodText } from '../period';

// What is read from a CV can lack anything.

const areFilled = (...texts: (string | undefined)[]) => texts.every((text) => text?.trim());

/** Whether the role can go into a profile. */
export const isSubmittableExperience = ({ title, company }: ExperienceInput): boolean =>
  areFilled(title, company);

export const isSubmittableEducation = ({ school, degree, field, startYear }: EducationInput): boolean =>
  areFilled(school, degree, field, startYear);

export const rolePeriod = ({ start_date, end_date, is_current }: ExperienceInput, t: Translate): string =>
  periodOr(start_date?.year, is_current ? t('proOnboarding.cv.present') : end_date?.year, t);

export const studyPeriod = ({ startYear, endYear, current }: EducationInput, t: Translate): string =>
  periodOr(startYear, current ? t('proOnboarding.cv.present') : endYear, t);

const periodOr = (start: string | undefined, end: string | undefined, t: Translate) =>
  periodText(start, end) || t('proOnboarding.cv.noDates');
