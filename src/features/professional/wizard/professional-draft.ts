import { createDraft } from '@/core/drafts/createDraft';
import type { CvData } from '@/data/cv/records';
import type { TitleOption } from '@/data/taxonomy/records';
import type { UploadFile } from '@/platform/upload-file';

/** A picked CV. */
export type CvFile = UploadFile;

/** What the profile will be made of, as a CV or its owner has told it so far. */
export interface ProfessionalDraft extends Omit<CvData, 'location'> {
  source: 'manual' | 'cv_import';
  file: CvFile | null;
  /** Of the chosen title; null for one that was read in a CV. */
  categoryId: number | null;
  /** In the order in which they were chosen. */
  districts: string[];

  // Of the last CV that was sent:
  cvUrl?: string;
  cvImportId?: string;
  fileName?: string;
  /** Why it could not be read. */
  failureClass?: string;
  parseError?: string;
}

export const EMPTY_PROFESSIONAL_DRAFT: ProfessionalDraft = {
  source: 'manual',
  file: null,
  title: '',
  categoryId: null,
  skillIds: [],
  extractedSkills: [],
  districts: [],
  bio: '',
  experiences: [],
  educations: [],
  languages: [],
};

/** The draft's title in the server's list; a CV names its title without the id. */
export const titleIn = (titles: readonly TitleOption[], draft: ProfessionalDraft) =>
  titles.find(({ title }) => title === draft.title);

/** In memory only: a CV tells much about a person. */
export const { Provider: ProfessionalDraftProvider, useDraft: useProfessionalDraft } =
  createDraft<ProfessionalDraft>({
    name: 'Professional',
    empty: EMPTY_PROFESSIONAL_DRAFT,
    lasts: 'while-shown',
  });
