import type { Sent } from '@/core/api/sent';
import type { WorkLocation } from '@/core/worker/records';
import type { JobLocation } from '@/data/local-jobs/records';

/** Applications to professional jobs, their interviews, and proposals on local jobs, as they travel. */

export type ApplicationStatus =
  | 'IN_REVIEW'
  | 'SHORTLISTED'
  | 'IN_HIRING_PROCESS'
  | 'ASSESSMENT_PENDING'
  | 'ASSESSMENT_COMPLETED'
  | 'INTERVIEW_PROPOSED'
  | 'INTERVIEW_SCHEDULED'
  | 'REFERENCE_CHECK_PENDING'
  | 'REFERENCE_CHECK_COMPLETED'
  | 'OFFER_PENDING'
  | 'OFFER_MADE'
  | 'HIRED'
  | 'REJECTED';

export type HiringStageType =
  | 'RESUME_SCREENING'
  | 'INITIAL_DISCUSSION'
  | 'TAKE_HOME_ASSIGNMENT'
  | 'SKILLS_VERIFICATION'
  | 'PORTFOLIO_REVIEW'
  | 'PHONE_SCREEN'
  | 'TECHNICAL_INTERVIEW'
  | 'BEHAVIORAL_INTERVIEW'
  | 'ONSITE_INTERVIEW'
  | 'REFERENCE_CHECK'
  | 'OFFER'
  | 'PROPOSAL_REVIEW'
  | 'CONTRACT_NEGOTIATION';

export type InterviewStatus = 'PROPOSED' | 'SCHEDULED' | 'ACCEPTED' | 'COMPLETED' | 'CANCELLED';
export type InformalApplicationStatus = 'IN_REVIEW' | 'SHORTLISTED' | 'ACCEPTED' | 'REJECTED' | 'WITHDRAWN';

/** The job that an application is for. */
interface JobAppliedTo {
  title: string;
  /** The employer's account; without it there is nobody to write to. */
  userId?: number;
  company?: { name: string; logo?: string | null };
}

export interface Interview {
  id: number;
  status: InterviewStatus;
  type: 'virtual' | 'in-person';
  startTime: string;
  endTime: string;
  /** A place or a link. */
  location?: string;
  comment?: string;
  hiringStage?: { name: string };
  interviewers: { id: number; name: string; image?: string | null; position?: string }[];
}

export type SentInterview = Sent<Interview, 'interviewers'>;

/** As it is opened by itself. */
export interface InterviewWithJob extends Interview {
  application: { job: JobAppliedTo };
}

export type SentInterviewWithJob = Sent<InterviewWithJob, 'interviewers'>;

export interface Application {
  id: number;
  status: ApplicationStatus;
  createdAt: string;
  coverLetter?: string;
  currentStage?: { type: HiringStageType };
  job: JobAppliedTo & { id: number };
  /** The next one first. */
  interviews: Interview[];
}

export type SentApplication = Sent<Application, never, { interviews?: SentInterview[] | null }>;

export interface InformalApplication {
  id: number;
  jobId: number;
  status: InformalApplicationStatus;
  createdAt: string;
  proposedRate?: number;
  notes?: string;
  /** In the worker's own list. */
  job?: {
    title: string;
    employer: { name: string };
    location: JobLocation | string;
    budget?: number | null;
  };
  /** In a job's list. */
  worker?: {
    id: number;
    user: { name: string };
    title: string;
    localizedTitle?: string;
    photo?: string | null;
    workLocation?: WorkLocation;
    averageRating?: number | string;
  };
}
