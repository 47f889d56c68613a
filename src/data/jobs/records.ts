import type { Sent } from '@/core/api/sent';

/** Professional jobs, as they travel. */

export type JobType = 'FULL_TIME' | 'CONTRACT' | 'INTERNSHIP' | 'FREELANCE' | 'GIG';
export type PaymentFrequency = 'WEEKLY' | 'BIWEEKLY' | 'MONTHLY' | 'ON_MILESTONE';

export interface ScreeningQuestion {
  question: string;
  options: { value: string; label: string }[];
}

export interface Job {
  id: number;
  title: string;
  /** A newer server may know more of them. */
  type?: JobType;
  isRemote: boolean;
  location?: string;
  createdAt: string;
  deadline?: string;
  description?: string;
  responsibilities?: string;
  qualifications?: string;
  /** A ready text. */
  salary?: string;
  paymentFrequency?: PaymentFrequency;
  minHourlyRate?: number;
  maxHourlyRate?: number;
  fixedBudget?: number;
  budget?: number;
  skills: { name: string }[];
  industry?: { displayName: string };
  company?: { name: string; logo?: string | null; claimed?: boolean; _count?: { jobs: number } };
  /** Who posted it. */
  user?: { name: string };
  screeningQuestions: ScreeningQuestion[];
  userScreeningStatus?: { isDisqualified: boolean; scorePercent?: number };
  /** 0 to 1. */
  matchScore?: number;
}

export type SentJob = Sent<Job, 'skills' | 'screeningQuestions'>;

export interface JobMatchSummary {
  title: string;
  matchCount: number;
  matches: {
    id: number;
    title: string;
    employer: string;
    isRemote: boolean;
    location: string;
    score: number;
  }[];
}
