import type { Sent } from '@/core/api/sent';
import type { SentStrength, StrengthMetrics } from '@/core/worker/records';

/** The job seeker's profile and the reply of the CV reader, as they travel. */

export type LanguageProficiency = 'BEGINNER' | 'INTERMEDIATE' | 'ADVANCED' | 'NATIVE';

export interface ProfileExperience {
  id: number;
  title: string;
  company: string;
  location?: string;
  description?: string;
  /** "Jan" … "Dec", and four digits. */
  startDate: { month?: string; year: string };
  endDate: { year?: string };
  current?: boolean;
}

export interface ProfileEducation {
  id: number;
  school: string;
  degree: string;
  field: string;
  /** Four digits. */
  startYear: string;
  endYear?: string;
  current?: boolean;
  location?: string;
  description?: string;
}

export interface ProfileLanguage {
  id: number;
  languageId: number;
  level: LanguageProficiency;
  language?: { name: string };
}

export interface ProfessionalLocation {
  country?: string;
  location?: string;
  district?: string;
  districts?: string[];
}

export interface ProfessionalProfileRecord {
  id: number;
  /** Without it, the name is that of the account. */
  user?: { name: string };
  title?: string;
  photo?: string | null;
  bio?: string;
  location?: ProfessionalLocation;
  skills: { id: number; name: string }[];
  experiences: ProfileExperience[];
  educations: ProfileEducation[];
  languages: ProfileLanguage[];
  cvUrl?: string | null;
  strengthMetrics?: StrengthMetrics | null;
}

export type SentProfessionalProfile = Sent<
  ProfessionalProfileRecord,
  'skills' | 'languages',
  {
    experiences?: Sent<ProfileExperience, 'endDate'>[] | null;
    educations?: Sent<ProfileEducation>[] | null;
    strengthMetrics?: SentStrength | null;
  }
>;

export interface ProfileLanguageOption {
  id: number;
  name: string;
  localizedLabel?: string;
}

/** Work history is written in another form than the one in which it is read. */
export interface ExperienceInput {
  title: string;
  company: string;
  location?: string;
  description?: string;
  start_date: { month?: string; year: string };
  /** Empty while the job lasts. */
  end_date: { month?: string; year?: string };
  is_current?: boolean;
}

export type EducationInput = Omit<ProfileEducation, 'id' | 'current'> & { current?: boolean };

export interface LanguageInput {
  languageId: number;
  proficiency: LanguageProficiency;
}
