import type { Sent } from '@/core/api/sent';

/** Local workers, as others and as they themselves see them. What travels is called "Sent…". */

export type PricingModel = 'HOURLY' | 'DAILY' | 'PER_PROJECT' | 'FIXED' | 'STARTING_FROM' | 'QUOTE_ON_VISIT';
export type Availability = 'AVAILABLE' | 'BUSY' | 'UNAVAILABLE';
export type WorkingDay = 'MON' | 'TUE' | 'WED' | 'THU' | 'FRI' | 'SAT' | 'SUN';
export type IdentityDocumentType = 'NATIONAL_ID' | 'PASSPORT' | 'DRIVING_LICENCE';
export type IdentityStatus = 'PENDING' | 'APPROVED' | 'REJECTED';
export type StrengthLevel = 'BEGINNER' | 'INTERMEDIATE' | 'ADVANCED' | 'ALL_STAR';

export interface ServiceOffering {
  id: number;
  title: string;
  description: string;
  notIncluded: string;
  /** Whole francs; null when the price is not fixed in advance. */
  price: number | null;
  pricingModel: PricingModel;
  tags: string[];
}

export type SentOffering = Sent<ServiceOffering, 'description' | 'notIncluded' | 'tags'>;

export interface WorkLocation {
  /** A province. */
  city: string;
  areaName: string;
  /** Districts. */
  areaNames: string[];
  radiusKm: number;
}

export interface WorkerCertification {
  name: string;
  issuer: string;
  /** YYYY-MM-DD, possibly with a time behind it. */
  dateObtained: string;
}

export interface WorkerReference {
  name: string;
  relationship: string;
  contact: string;
}

export interface IdentityVerification {
  status: IdentityStatus;
  documentType: IdentityDocumentType;
  rejectionReason?: string;
}

export interface StrengthMetrics {
  overallPercentage: number;
  level?: StrengthLevel;
  sections: { key: string; isComplete: boolean }[];
  isPromotable?: boolean;
  suggestedImprovements: string[];
}

export type SentStrength = Sent<StrengthMetrics, 'sections' | 'suggestedImprovements'>;

export interface PortfolioItem {
  id: number;
  title: string;
  /** Before, after. */
  photos: string[];
}

/** An employer's rating of a worker after a booking. */
export interface InformalRating {
  id: number;
  /** 1 to 5, one decimal. */
  rating: number;
  review?: string;
  tags: string[];
  fromUserId: number;
  fromUser: { name: string; image?: string | null };
  createdAt: string;
}

export type SentRating = Sent<InformalRating, 'tags', { rating: number | string }>;

/** What tells others how far a worker can be trusted. */
export interface ListingSignals {
  phoneVerified: boolean;
  identityStatus: IdentityStatus | null;
  certificationCount: number;
  referenceCount: number;
  completedJobs: number;
  repeatClients: number;
  responseMinutes: number | null;
}

export interface PublicWorker {
  id: number;
  user: { id: number; name: string };
  title: string;
  localizedTitle?: string;
  photo?: string | null;
  bio: string;
  yearsExperience: number;
  workLocation?: WorkLocation;
  serviceOfferings: ServiceOffering[];
  /** The worker's own rate, for those without services. */
  rate: number | null;
  rateType: string | null;
  effectiveAvailability: Availability;
  nextBusyWindow?: { endDate: string };
  /** 0 without ratings. */
  averageRating: number;
  ratings: InformalRating[];
  listingSignals?: ListingSignals;
}

interface SentLists {
  serviceOfferings?: SentOffering[] | null;
  ratings?: SentRating[] | null;
  averageRating?: number | string | null;
}

export type SentWorker = Sent<PublicWorker, 'bio' | 'yearsExperience' | 'effectiveAvailability', SentLists>;

export interface InformalWorkerProfile extends Omit<PublicWorker, 'user'> {
  user: { name: string; contact_verified: boolean; phoneVerified: boolean };
  categories: { id: number; displayName: string; localizedLabel?: string }[];
  languages: string[];
  workingDays: WorkingDay[];
  /** HH:MM. */
  typicalHoursStart: string;
  typicalHoursEnd: string;
  certifications: WorkerCertification[];
  references: WorkerReference[];
  /** Null before any document was sent. */
  identityVerification: IdentityVerification | null;
  portfolioItems: PortfolioItem[];
  strengthMetrics?: StrengthMetrics;
  availabilityStatus: 'AVAILABLE' | 'UNAVAILABLE';
  publishedAt: string | null;
}

export type SentProfile = Sent<
  InformalWorkerProfile,
  | 'bio'
  | 'yearsExperience'
  | 'effectiveAvailability'
  | 'languages'
  | 'workingDays'
  | 'typicalHoursStart'
  | 'typicalHoursEnd'
  | 'certifications'
  | 'references'
  | 'portfolioItems',
  SentLists & { strengthMetrics?: SentStrength | null }
>;
