import type { AccountType, SeekerMode, SignupGoal } from '@/core/session/records';
import type { Locale } from '../texts';

export interface Account {
  id: number;
  name: string;
  /** In lower case. */
  email: string | null;
  emailProved: boolean;
  /** E.164. */
  phone: string | null;
  phoneProved: boolean;
  image: string | null;
  /** The company that a company employer hires for. */
  companyId: number | null;
  preferredLocale: Locale | null;
  goal: SignupGoal | null;
  accountType: AccountType | null;
  mode: SeekerMode | null;
  isLocalWorker: boolean;
  isProfessional: boolean;
  accountTypeSelected: boolean;
  profileMinimumCompleted: boolean;
  modeSelected: boolean;
  contactVerified: boolean;
  createdAt: string;
}

export interface Session {
  id: string;
  userId: number;
  userAgent: string | null;
  assuranceLevel: 'CODE' | 'PROVISIONAL';
  lastUsedAt: string;
}

export interface Token {
  sessionId: string;
  expiresAt: number;
}

export type Contact = 'phone' | 'email';

/** What a code is good for. */
export type Purpose =
  'SIGN_IN' | 'SIGN_UP' | 'EMAIL_FALLBACK' | 'ADD_EMAIL' | 'PHONE' | 'STEP_UP' | 'CHANGE_EMAIL';

export interface Challenge {
  id: string;
  purpose: Purpose;
  /** Null when no account has the contact: no code fits. */
  userId: number | null;
  contact: Contact;
  to: string;
  code: string | null;
  expiresAt: number;
  isUsed: boolean;
  wrongTries: number;
  resends: number;
  hasFailedToGoOut: boolean;
  /** Contacts whose codes came before this one; they count once this one is right too. */
  alsoProves: Contact[];
}

/** A right to one more step, for a while. */
export interface Ticket {
  kind: 'resume' | 'addEmail' | 'stepUp';
  userId: number;
  expiresAt: number;
  /** The contact whose code was right. */
  contact: Contact;
}

export const accountTables = () => ({
  accounts: new Map<number, Account>(),
  challenges: new Map<string, Challenge>(),
  tickets: new Map<string, Ticket>(),
  /** By contact: when codes went to it. */
  codesSent: new Map<string, number[]>(),
  /** By contact: when a hint about its account was last asked for. */
  hintsSent: new Map<string, number>(),
  heldEmails: [] as { userId: number; email: string; activateAt: string }[],
  sessions: new Map<string, Session>(),
  accessTokens: new Map<string, Token>(),
  refreshTokens: new Map<string, Token>(),
});
