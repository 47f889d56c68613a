import type { InformalWorkerProfile } from '@/core/worker/records';
import type { AccountType, User } from './records';

export type Shell = 'worker' | 'employer';

/** What an account still needs. The contact is verified last. */
type OnboardingStep =
  'done' | 'account-type' | 'employer-profile' | 'worker-profile' | 'contact-verification';

export const shellForAccountType = (accountType?: AccountType | null): Shell =>
  accountType === 'EMPLOYER_AS_COMPANY' || accountType === 'EMPLOYER_AS_INDIVIDUAL' ? 'employer' : 'worker';

/** The worker profile counts only for a local worker. */
export function nextOnboardingStep(
  user?: User,
  workerProfile?: Pick<InformalWorkerProfile, 'publishedAt'> | null,
): OnboardingStep {
  if (!user) return 'done';
  if (!user.account_type_selected || !user.accountType) return 'account-type';

  const isEmployer = shellForAccountType(user.accountType) === 'employer';
  const isLocalWorker = user.activeJobSeekerMode === 'INFORMAL';
  if (isEmployer && !user.profile_minimum_completed) return 'employer-profile';
  if (!isEmployer && !(isLocalWorker ? workerProfile?.publishedAt : user.profile)) return 'worker-profile';
  return user.contact_verified ? 'done' : 'contact-verification';
}
