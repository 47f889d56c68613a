import type {
  Application as ApplicationRecord,
  Interview as InterviewRecord,
} from '@/data/applications/records';
import type { Job as JobRecord } from '@/data/jobs/records';

export interface Company {
  id: number;
  name: string;
  logo: string | null;
  claimed: boolean;
}

type JobOnTheWire = 'skills' | 'industry' | 'company' | 'user' | 'userScreeningStatus' | 'matchScore';

/** A professional job. */
export interface Job extends Omit<JobRecord, JobOnTheWire> {
  status: 'OPEN' | 'CLOSED';
  /** The poster. */
  userId: number;
  companyId: number | null;
  industryId: number;
  skillIds: number[];
  /** The value of the right option of each screening question. */
  rightAnswers: string[];
}

export interface Application extends Pick<ApplicationRecord, 'id' | 'status' | 'createdAt' | 'coverLetter'> {
  jobId: number;
  /** The job seeker. */
  userId: number;
  changedAt: string;
}

export interface Interview extends InterviewRecord {
  applicationId: number;
}

/** How somebody did in the questions of a job; there is one attempt. */
interface Screening {
  id: number;
  jobId: number;
  userId: number;
  scorePercent: number;
}

export const hiringTables = () => ({
  companies: new Map<number, Company>(),
  jobs: new Map<number, Job>(),
  savedJobs: new Map<number, Set<number>>(),
  applications: new Map<number, Application>(),
  interviews: new Map<number, Interview>(),
  screenings: new Map<number, Screening>(),
  /** By user id: in the last seven days, and in the seven before. */
  profileViews: new Map<number, { current: number; previous: number }>(),
});
