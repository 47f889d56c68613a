import { withBackend } from '../../../test/with-backend';
import {
  flushExperienceEvents,
  startOnboardingJourney,
  trackActionSucceeded,
  trackStepViewed,
  trackValidationFailed,
} from './events';
import { clearExperienceSession, setExperienceBranch } from './experience-session';

const backend = withBackend();
const received = async () => (await fetch(`${backend.url}/desk/events`)).json().then(({ data }) => data);
const fail = (status: number) =>
  backend.setFault({ match: 'POST experience/events', action: 'fail', status, times: 1 });

beforeEach(async () => {
  await backend.desk('reset');
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'clearImmediate', 'queueMicrotask'] });
});
afterEach(async () => {
  clearExperienceSession();
  await jest.advanceTimersByTimeAsync(3000); // what is left would go out in the next test
  jest.useRealTimers();
});

test('a journey is told from its start to its end', async () => {
  trackStepViewed('contact'); // before it began
  startOnboardingJourney();
  startOnboardingJourney();
  trackStepViewed('goal');
  setExperienceBranch('FIND_LOCAL_WORK');
  trackActionSucceeded('goal', 'select_goal', { goal: 'FIND_LOCAL_WORK' });
  trackValidationFailed('contact', 'register', []);
  trackValidationFailed('local_activation', 'activate_local_profile', ['yearsExperience', 'bio']);
  clearExperienceSession();
  trackStepViewed('success');
  await flushExperienceEvents();

  const events = await received();
  expect(events).toMatchObject([
    {
      eventName: 'journey_started',
      outcome: 'INFO',
      properties: { device: 'mobile', client: 'android', locale: 'en' },
      featureKey: 'onboarding',
      journeyKey: 'activation',
      journeyVersion: 2,
      occurredAt: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/),
    },
    { eventName: 'step_viewed', stepKey: 'goal' },
    { eventName: 'action_succeeded', actionKey: 'select_goal', branchKey: 'local_work' },
    {
      eventName: 'action_failed',
      errorCategory: 'VALIDATION',
      errorCode: 'CLIENT_VALIDATION:BIO:YEARS_EXPERIENCE',
    },
  ]);
  expect(new Set(events.map(({ sessionId }: { sessionId: string }) => sessionId)).size).toBe(1);
});

test('the newest 60 events outlast a dead network, and a refused batch is dropped', async () => {
  startOnboardingJourney();
  for (let count = 1; count <= 65; count++) trackActionSucceeded('goal', `press ${count}`);
  await fail(503);
  await flushExperienceEvents();
  await fail(422);
  for (let batch = 0; batch < 3; batch++) await flushExperienceEvents();

  const actions = (await received()).map(({ actionKey }: { actionKey: string }) => actionKey);
  expect(actions).toEqual(Array.from({ length: 40 }, (_, index) => `press ${index + 26}`));
});

test('events leave by themselves after three seconds, and a long code is cut', async () => {
  startOnboardingJourney();
  trackValidationFailed('contact', 'register', Array(12).fill('phone number'));
  await jest.advanceTimersByTimeAsync(3000);
  while (!(await received()).length);
  expect((await received()).at(-1).errorCode).toMatch(/^CLIENT_VALIDATION:PHONE_NUMBER:.{33}$/);
});
