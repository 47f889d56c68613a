import { nextOnboardingStep } from './onboarding-step';
import type { User } from './records';

const settled = { account_type_selected: true, contact_verified: true };
const employer = { ...settled, accountType: 'EMPLOYER_AS_INDIVIDUAL' };
const seeker = { ...settled, accountType: 'JOB_SEEKER' };
const localWorker = { ...seeker, activeJobSeekerMode: 'INFORMAL' };
const published = { publishedAt: '2026-03-02T08:00:00.000Z' };

test.each([
  ['nobody', undefined, undefined, 'done'],
  ['an unconfirmed type', { ...employer, account_type_selected: false }, undefined, 'account-type'],
  ['a confirmed but missing type', { ...settled, accountType: null }, undefined, 'account-type'],
  ['an employer without profile', { ...employer, contact_verified: false }, undefined, 'employer-profile'],
  [
    'an employer whose contact is open',
    { ...employer, profile_minimum_completed: true, contact_verified: false },
    undefined,
    'contact-verification',
  ],
  ['a finished employer', { ...employer, profile_minimum_completed: true }, undefined, 'done'],
  ['a local worker without profile', localWorker, null, 'worker-profile'],
  ['a local worker before publishing', localWorker, { publishedAt: null }, 'worker-profile'],
  [
    'a published one whose contact is open',
    { ...localWorker, contact_verified: false },
    published,
    'contact-verification',
  ],
  ['a finished local worker', localWorker, published, 'done'],
  [
    'a professional profile in the local lane',
    { ...localWorker, profile: { id: 1 } },
    null,
    'worker-profile',
  ],
  ['a seeker without lane or profile', seeker, published, 'worker-profile'],
  ['a finished professional', { ...seeker, profile: { id: 1 } }, undefined, 'done'],
])('%s', (_who, user, workerProfile, step) => {
  expect(nextOnboardingStep(user as User | undefined, workerProfile)).toBe(step);
});
