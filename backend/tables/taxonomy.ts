import type { TitleType } from '@/data/taxonomy/records';
import type { Locale } from '../texts';

export type Labels = Record<Locale, string>;

/** A trade or a professional title: the two lists of the app show the same rows. */
export interface Category {
  id: number;
  type: TitleType;
  industryId: number;
  labels: Labels;
  skillIds: number[];
}

export const taxonomyTables = () => ({
  categories: new Map<number, Category>(),
  industries: new Map<number, { id: number; name: string; isInformalWork: boolean }>(),
  skills: new Map<number, { id: number; labels: Labels }>(),
  /** The languages that a professional profile can name. */
  languages: new Map<number, { id: number; labels: Labels }>(),
});
