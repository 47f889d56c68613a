import type { AppPath } from '@/core/links/links';
import type { SignupGoal } from '@/core/session/records';

/** These people are mostly reached by e-mail, so that their address is asked for before their phone. */
export const goalNeedsEmail = (goal: SignupGoal | null) =>
  goal === 'FIND_PROFESSIONAL_JOBS' || goal === 'HIRE_FOR_TASK';

/** What follows the choice of a goal. */
export const accountTypeDestination = (goal: SignupGoal | null): AppPath =>
  goalNeedsEmail(goal) ? '/(auth)/email' : '/(auth)/phone';

/** Where a new account goes on. Without a goal "/" finds it out from the account. */
export const signupDestination = (goal: SignupGoal | null): AppPath => (goal ? destinations[goal] : '/');

const destinations: Record<SignupGoal, AppPath> = {
  FIND_LOCAL_WORK: '/(auth)/permissions',
  FIND_PROFESSIONAL_JOBS: '/(auth)/onboarding/professional',
  HIRE_FOR_TASK: '/(auth)/onboarding/employer/intent',
  EXPLORE_BOTH: '/(auth)/next',
  HIRE_FOR_COMPANY: '/(auth)/next',
};
