import type { InformalWorkerProfile, IdentityVerification } from '@/core/worker/records';
import type { ProfessionalLocation, ProfessionalProfileRecord } from '@/data/professional-profile/records';

type WorkerMembers =
  | 'id'
  | 'title'
  | 'photo'
  | 'bio'
  | 'yearsExperience'
  | 'workLocation'
  | 'serviceOfferings'
  | 'rate'
  | 'rateType'
  | 'languages'
  | 'workingDays'
  | 'typicalHoursStart'
  | 'typicalHoursEnd'
  | 'certifications'
  | 'references'
  | 'portfolioItems'
  | 'availabilityStatus'
  | 'publishedAt';

/** A local worker's profile. */
export interface Worker extends Pick<InformalWorkerProfile, WorkerMembers> {
  userId: number;
  /** Their trades; the first is the one of the title. */
  categoryIds: number[];
  skillIds: number[];
  /** The document is for the desk only. */
  identityVerification:
    (IdentityVerification & { document: { type: string; content: Buffer } | null }) | null;
}

/** A job seeker's profile. */
export interface Professional extends Pick<
  ProfessionalProfileRecord,
  'id' | 'experiences' | 'educations' | 'photo' | 'cvUrl'
> {
  userId: number;
  title: string;
  bio: string;
  location: ProfessionalLocation;
  skillIds: number[];
  languages: {
    id: number;
    languageId: number;
    level: ProfessionalProfileRecord['languages'][number]['level'];
  }[];
}

export const profileTables = () => ({
  workers: new Map<number, Worker>(),
  professionals: new Map<number, Professional>(),
});
