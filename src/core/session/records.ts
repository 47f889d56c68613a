/** The account and the replies of the auth calls, as they travel. */

export type AccountType = 'JOB_SEEKER' | 'EMPLOYER_AS_COMPANY' | 'EMPLOYER_AS_INDIVIDUAL';

/** INFORMAL is the local worker's lane, PROFESSIONAL the job seeker's. */
export type SeekerMode = 'INFORMAL' | 'PROFESSIONAL';

export type SignupGoal =
  'FIND_LOCAL_WORK' | 'FIND_PROFESSIONAL_JOBS' | 'EXPLORE_BOTH' | 'HIRE_FOR_COMPANY' | 'HIRE_FOR_TASK';

export interface User {
  id: number;
  name: string;
  email: string | null;
  /** E.164. */
  phone_number: string | null;
  preferredLocale: string | null;
  accountType: AccountType | null;
  activeJobSeekerMode: SeekerMode | null;
  activeEmployerMode: string | null;
  capabilities: { isInformalWorker: boolean; isProfessionalWorker: boolean } | null;
  profile: { id: number } | null;
  informalWorkerProfile: { id: number } | null;
  account_type_selected: boolean;
  profile_minimum_completed: boolean;
  contact_verified: boolean;
  job_seeker_mode_selected: boolean;
  phone_verification_pending: boolean;
}

/** Another person, as part of a record. */
export interface UserSummary {
  id: number;
  name: string;
  image?: string | null;
  contact_verified: boolean;
  phoneVerified: boolean;
}

export interface AuthTokens {
  access_token: string;
  refresh_token: string;
  /** Seconds from now. */
  access_token_expires_in: number;
}

type NextAction = 'VERIFY_EMAIL' | 'VERIFY_PHONE' | 'COLLECT_EMAIL' | 'CONFIRM_RESUME' | 'USE_EMAIL';

/** What an auth call may answer with; which members come depends on the call. */
export interface AuthChallenge extends Partial<AuthTokens> {
  challengeId?: string;
  nextAction?: NextAction;
  maskedDestination?: string;
  maskedEmail?: string;
  deliveryFailed?: boolean;
  verificationStep?: number;
  verificationSteps?: number;
  verificationChannel?: 'SMS' | 'EMAIL';
  resendAfter?: number;
  resumeToken?: string;
  startedAt?: string;
  goal?: SignupGoal;
  continuationToken?: string;
  user?: User;
}

export interface ServerSession {
  id: string;
  userAgent: string | null;
  assuranceLevel: string;
  lastUsedAt: string | null;
}
