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

export const accountTables = () => ({
  accounts: new Map<number, Account>(),
  sessions: new Map<string, Session>(),
  accessTokens: new Map<string, Token>(),
  refreshTokens: new Map<string, Token>(),
});
