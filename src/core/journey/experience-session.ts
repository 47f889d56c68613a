import { randomId } from '@/core/api/random-id';
import type { SignupGoal } from '@/core/session/records';
import { deleteItem, getItem, setItem } from '@/platform/secure-store';

/** One person's way through the sign-up, kept over restarts of the app. */
interface ExperienceSession {
  id: string;
  /** In milliseconds since 1970. */
  startedAt: number;
  branchKey?: string;
}

export const EXPERIENCE_SESSION_KEY = 'norvelith.experience-session.v2';
const LIFETIME_MS = 14 * 24 * 60 * 60_000;

const branches: Partial<Record<SignupGoal, string>> = {
  FIND_PROFESSIONAL_JOBS: 'professional',
  FIND_LOCAL_WORK: 'local_work',
  HIRE_FOR_COMPANY: 'company',
  HIRE_FOR_TASK: 'individual_employer',
};

/** The truth; what is stored follows it, and may fail to. */
let current: ExperienceSession | null = null;

export const experienceSessionId = () => current?.id ?? null;
export const experienceBranch = () => current?.branchKey;

/** Never fails. */
export async function loadExperienceSession(): Promise<void> {
  current = null;
  try {
    const stored = await getItem(EXPERIENCE_SESSION_KEY);
    if (!stored) return;
    const session = JSON.parse(stored) as ExperienceSession | null;
    if (session && Date.now() - session.startedAt < LIFETIME_MS) current = session;
    else deleteItem(EXPERIENCE_SESSION_KEY).catch(ignore);
  } catch {
    // Starts without one.
  }
}

export function ensureExperienceSession(): { id: string; created: boolean } {
  if (current) return { id: current.id, created: false };
  const session = { id: randomId(), startedAt: Date.now() };
  hold(session);
  return { id: session.id, created: true };
}

export function setExperienceBranch(goal: SignupGoal): void {
  if (current) hold({ ...current, branchKey: branches[goal] });
}

export function clearExperienceSession(): void {
  if (!current) return;
  current = null;
  deleteItem(EXPERIENCE_SESSION_KEY).catch(ignore);
}

function hold(session: ExperienceSession) {
  current = session;
  setItem(EXPERIENCE_SESSION_KEY, JSON.stringify(session)).catch(ignore);
}

const ignore = () => undefined;
