import type { SignupGoal, User } from '@/core/session/records';
import { getsSms } from './contacts';
import type { Account } from './tables/accounts';
import { instant, type World } from './world';

const jobSeeker = { accountType: 'JOB_SEEKER', accountTypeSelected: true } as const;

/** What the answer to "What brings you here?" settles. */
const goals: Record<SignupGoal, Partial<Account>> = {
  FIND_LOCAL_WORK: { ...jobSeeker, mode: 'INFORMAL', modeSelected: true, isLocalWorker: true },
  FIND_PROFESSIONAL_JOBS: { ...jobSeeker, mode: 'PROFESSIONAL', modeSelected: true, isProfessional: true },
  EXPLORE_BOTH: { ...jobSeeker, isLocalWorker: true, isProfessional: true },
  // Nothing more to fill in: the app has no form for it.
  HIRE_FOR_TASK: {
    accountType: 'EMPLOYER_AS_INDIVIDUAL',
    accountTypeSelected: true,
    profileMinimumCompleted: true,
  },
  HIRE_FOR_COMPANY: { accountType: 'EMPLOYER_AS_COMPANY', accountTypeSelected: true },
};

export function addAccount(world: World, members: Partial<Account> & Pick<Account, 'name'>): Account {
  const account: Account = {
    id: members.id ?? world.nextUserId(),
    email: null,
    emailProved: false,
    phone: null,
    phoneProved: false,
    image: null,
    companyId: null,
    preferredLocale: null,
    goal: null,
    accountType: null,
    mode: null,
    isLocalWorker: false,
    isProfessional: false,
    accountTypeSelected: false,
    profileMinimumCompleted: false,
    modeSelected: false,
    contactVerified: false,
    createdAt: instant(world),
    ...(members.goal && goals[members.goal]),
    ...members,
  };
  world.accounts.set(account.id, account);
  return account;
}

/** The account as its owner sees it. */
export function userRecord(world: World, user: Account): User {
  return {
    id: user.id,
    name: user.name,
    email: user.email,
    phone_number: user.phone,
    preferredLocale: user.preferredLocale,
    accountType: user.accountType,
    activeJobSeekerMode: user.mode,
    activeEmployerMode: null,
    capabilities: { isInformalWorker: user.isLocalWorker, isProfessionalWorker: user.isProfessional },
    profile: idOf(world.professionals, user),
    informalWorkerProfile: idOf(world.workers, user),
    account_type_selected: user.accountTypeSelected,
    profile_minimum_completed: user.profileMinimumCompleted,
    contact_verified: user.contactVerified,
    job_seeker_mode_selected: user.modeSelected,
    phone_verification_pending: user.contactVerified && getsSms(user.phone) && !user.phoneProved,
  };
}

/** The row that belongs to an account, in a table with one for each. */
export const ofUser = <Row extends { userId: number }>(table: Map<number, Row>, user: { id: number }) =>
  [...table.values()].find(({ userId }) => userId === user.id);

function idOf<Row extends { id: number; userId: number }>(table: Map<number, Row>, user: Account) {
  const row = ofUser(table, user);
  return row ? { id: row.id } : null;
}
