import { localWorkerUser, user } from '../../../test/records';
import { nextOnboardingStep } from './onboarding-step';

const published = { publishedAt: '2026-03-02T08:00:00.000Z' };
const lane = (activeJobSeekerMode: 'PROFESSIONAL' | null, profile: { id: number } | null) =>
  localWorkerUser({ activeJobSeekerMode, profile });

test.each([
  ['nobody', undefined, undefined, 'done'],
  ['a type not confirmed', user({ account_type_selected: false }), undefined, 'account-type'],
  ['a type confirmed but missing', user({ accountType: null }), undefined, 'account-type'],
  [
    'an employer without profile or verified contact',
    user({ profile_minimum_completed: false, contact_verified: false }),
    undefined,
    'employer-profile',
  ],
  ['an employer whose contact is open', user({ contact_verified: false }), undefined, 'contact-verification'],
  ['a finished employer', user(), undefined, 'done'],
  ['a local worker without profile', localWorkerUser({ profile: { id: 1 } }), null, 'worker-profile'],
  ['a local worker before publishing', localWorkerUser(), { publishedAt: null }, 'worker-profile'],
  [
    'a published one whose contact is open',
    localWorkerUser({ contact_verified: false }),
    published,
    'contact-verification',
  ],
  ['a finished local worker', localWorkerUser(), published, 'done'],
  ['a seeker without lane or profile', lane(null, null), published, 'worker-profile'],
  ['a finished professional', lane('PROFESSIONAL', { id: 1 }), undefined, 'done'],
])('%s', (_who, account, workerProfile, step) => {
  expect(nextOnboardingStep(account, workerProfile)).toBe(step);
});
