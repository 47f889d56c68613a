import { guestVerdict, resumedStep, shellVerdict, startVerdict } from './shell-verdict';

type Facts = Parameters<typeof startVerdict>[0];

const session = (facts: object = {}) =>
  ({ isReady: true, isSignedIn: true, user: {}, shell: 'worker', onboardingStep: 'done', ...facts }) as Facts;

const loading = session({ isReady: false });
const guest = session({ isSignedIn: false, user: undefined, shell: null });
const worker = session();
const employer = session({ shell: 'employer' });
const accountFailed = session({ accountFailed: true, user: undefined, shell: null });
const workerProfileFailed = session({ accountFailed: true, onboardingStep: 'worker-profile' });
const unfinished = session({ onboardingStep: 'contact-verification' });
const withoutProfile = (seekerMode: string | null, user: object = {}) =>
  session({ onboardingStep: 'worker-profile', seekerMode, user });

const bothLanes = { isInformalWorker: true, isProfessionalWorker: true };

test.each([
  ['is still read', loading, 'wait', 'wait', 'wait'],
  ['is nobody', guest, '/(auth)/welcome', '/(auth)/welcome', 'show'],
  ['is a worker', worker, '/(worker)', 'show', '/(worker)'],
  ['is an employer', employer, '/(employer)', '/(employer)', '/(employer)'],
  ['failed to load', accountFailed, '/(worker)', 'account-failed', 'show'],
  ['lacks its worker profile, which failed', workerProfileFailed, '/(worker)', 'account-failed', 'show'],
  ['is unfinished', unfinished, '/(auth)/final-verification', '/(auth)/final-verification', 'show'],
])(
  'an account that %s: start, the worker shell and the sign-up',
  (_what, facts, start, shell, guestScreen) => {
    const verdicts = [
      startVerdict(facts),
      shellVerdict(facts, ['worker']),
      guestVerdict(facts, ['(auth)', 'phone']),
    ];
    expect(verdicts.map((verdict) => (typeof verdict === 'object' ? verdict.redirectTo : verdict))).toEqual([
      start,
      shell,
      guestScreen,
    ]);
  },
);

test.each([
  [session({ onboardingStep: 'account-type' }), '/(auth)/next', 'goal'],
  [session({ onboardingStep: 'employer-profile', shell: 'employer' }), '/(auth)/next', 'task_intent'],
  [unfinished, '/(auth)/final-verification', 'verify'],
  [withoutProfile(null), '/(auth)/next', 'local_activation'],
  [withoutProfile('INFORMAL'), '/(auth)/onboarding/local', 'local_activation'],
  [withoutProfile('PROFESSIONAL'), '/(auth)/onboarding/professional', 'professional_activation'],
  [
    withoutProfile('INFORMAL', { capabilities: bothLanes, job_seeker_mode_selected: false }),
    '/(auth)/onboarding/choose-lane',
    'local_activation',
  ],
  // A missing flag says nothing about the choice.
  [withoutProfile('INFORMAL', { capabilities: bothLanes }), '/(auth)/onboarding/local', 'local_activation'],
])('an unfinished sign-up goes on: case %#', (facts, screen, step) => {
  expect(startVerdict(facts)).toEqual({ redirectTo: screen });
  expect(resumedStep(facts)).toBe(step);
});

test.each([loading, guest, worker, accountFailed, workerProfileFailed])(
  'nothing is resumed: case %#',
  (facts) => {
    expect(resumedStep(facts)).toBeUndefined();
  },
);

test('a shared screen is open to both shells, and the last steps of a sign-up are not cut short', () => {
  expect(shellVerdict(employer, ['worker', 'employer'])).toBe('show');
  for (const segments of [
    ['otp'],
    ['onboarding', 'local', 'published'],
    ['onboarding', 'professional', 'manual'],
  ]) {
    expect(guestVerdict(worker, ['(auth)', ...segments])).toBe('show');
  }
});
