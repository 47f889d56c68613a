import type { EducationInput, ExperienceInput, LanguageInput } from '@/data/professional-profile/records';

/** What the reading of a CV reports and ends with, as it travels. */

export const CV_STAGES = ['uploaded', 'pages', 'read', 'matched'] as const;
export type CvStage = (typeof CV_STAGES)[number];

/** What a stage has found; each stage has its own members. */
export interface CvStageInfo {
  fileName?: string;
  /** Only a document with pages has it. */
  pageCount?: number;
  skills?: number;
  roles?: number;
  educations?: number;
  skillsMatched?: number;
}

/** In the form in which a profile is activated. */
export interface CvData {
  title: string;
  skillIds: number[];
  /** As the CV names them. */
  extractedSkills: string[];
  bio: string;
  experiences: ExperienceInput[];
  educations: EducationInput[];
  languages: LanguageInput[];
  location: { district?: string };
}

export interface CvParseResult {
  /** Whether enough was read to go on from. */
  parsingAvailable: boolean;
  error?: string;
  /** "service" when no reader was there, "partial" when something is missing, else nothing could be read. */
  failureClass?: string;
  /** Where the file is kept, and the name of this import: both go along when the profile is activated. */
  cvUrl?: string;
  cvImportId?: string;
  fileName?: string;
  parsedData: CvData;
}
