import type { Sent } from '@/core/api/sent';

/** Local jobs, as they travel. */

export type InformalJobStatus = 'PENDING' | 'OPEN' | 'IN_PROGRESS' | 'COMPLETED' | 'CANCELLED';
type ModerationStatus = 'PENDING' | 'APPROVED' | 'REJECTED';

export interface JobLocation {
  /** A province. */
  city?: string;
  areaName?: string;
  areaNames?: string[];
  country?: string;
}

export interface InformalJob {
  id: number;
  title: string;
  description: string;
  status: InformalJobStatus;
  moderationStatus: ModerationStatus;
  moderationRejectionReason?: string;
  categoryId: number;
  category?: { displayName: string; localizedLabel?: string };
  /** The poster's user id. */
  employerId: number;
  employer: { name: string; company?: { name: string; logo?: string | null } };
  location: JobLocation;
  startDate: string;
  estimatedDuration: string;
  budget: number | null;
  teamSizeNeeded: number;
  toolsRequired: string[];
  toolsProvided: string[];
  photos: string[];
  createdAt: string;
  applications: { workerId: number }[];
  /** These three come to the poster only. */
  applicationCount?: number;
  newApplicationCount?: number;
  bookingCount?: number;
}

export type SentInformalJob = Sent<
  InformalJob,
  'moderationStatus' | 'toolsRequired' | 'toolsProvided' | 'photos' | 'applications'
>;

export interface GigMatchSummary {
  matches: { id: number }[];
}
