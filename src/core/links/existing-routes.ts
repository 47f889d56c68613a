import type { AppPath, Screen } from './routes';

/** Screens that are still to come: a new route file takes its line away. */
export const missingScreens: readonly Screen[] = [
  '/(auth)/explore/gig/[id]',
  '/(auth)/explore/job/[id]',
  '/(auth)/explore/jobs',
  '/(auth)/explore/people',
  '/(auth)/onboarding/local',
  '/(auth)/onboarding/local/area',
  '/(auth)/onboarding/local/basics',
  '/(auth)/onboarding/local/published',
  '/(auth)/onboarding/local/review',
  '/(auth)/onboarding/local/services',
  '/(auth)/onboarding/local/trust',
  '/(auth)/onboarding/local/verification-pending',
  '/(auth)/onboarding/professional',
  '/(auth)/onboarding/professional/cv-progress',
  '/(auth)/onboarding/professional/cv-review',
  '/(auth)/onboarding/professional/cv-upload',
  '/(auth)/onboarding/professional/manual',
  '/(auth)/onboarding/professional/start',
  '/(auth)/onboarding/professional/success',
  '/(worker)/discover',
  '/applications/[id]',
  '/interviews/[id]',
  '/jobs/[id]',
  '/jobs/[id]/applied',
  '/jobs/[id]/apply',
  '/local-jobs/[id]',
  '/local-jobs/[id]/applied',
  '/local-jobs/[id]/apply',
  '/my-jobs/[id]',
  '/post-job',
  '/post-job/posted',
  '/post-job/review',
  '/post-job/where',
];

/** Whether a screen is there yet: a tab, card or button that leads elsewhere stays out. */
export const routeExists = (path: AppPath): boolean => !missingScreens.includes(screenOf(path));

/** `/bookings/12/rate?x=1` is served by `/bookings/[id]/rate`. */
const screenOf = (path: AppPath) => path.replace(/\?.*/, '').replace(/\/\d+(?=\/|$)/, '/[id]') as Screen;
