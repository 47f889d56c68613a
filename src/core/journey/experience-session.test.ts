import { deleteItem, getItem, setItem } from '@/platform/secure-store';
import {
  clearExperienceSession,
  ensureExperienceSession,
  EXPERIENCE_SESSION_KEY,
  experienceBranch,
  experienceSessionId,
  loadExperienceSession,
  setExperienceBranch,
} from './experience-session';

const DAY = 24 * 60 * 60_000;
const stored = () => getItem(EXPERIENCE_SESSION_KEY);

beforeEach(async () => {
  await deleteItem(EXPERIENCE_SESSION_KEY);
  await loadExperienceSession();
});

test('a journey outlasts a restart with its id and branch, until it ends', async () => {
  setExperienceBranch('FIND_LOCAL_WORK');
  expect(experienceSessionId()).toBeNull();

  const { id, created } = ensureExperienceSession();
  expect(created).toBe(true);
  setExperienceBranch('FIND_LOCAL_WORK');
  await loadExperienceSession();
  expect(ensureExperienceSession()).toEqual({ id, created: false });
  expect(experienceBranch()).toBe('local_work');

  setExperienceBranch('EXPLORE_BOTH'); // belongs to no branch
  expect(experienceBranch()).toBeUndefined();

  clearExperienceSession();
  expect(experienceSessionId()).toBeNull();
  expect(await stored()).toBeNull();
});

test.each([
  ['two weeks old', JSON.stringify({ id: 'a', startedAt: Date.now() - 14 * DAY }), null],
  ['without a start', JSON.stringify({ id: 'a' }), null],
  ['unreadable', '{"id":', '{"id":'],
])('a stored journey that is %s is not taken up', async (_what, text, left) => {
  await setItem(EXPERIENCE_SESSION_KEY, text);
  await loadExperienceSession();
  expect(experienceSessionId()).toBeNull();
  expect(await stored()).toBe(left);
});
