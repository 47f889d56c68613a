import { api } from '@/core/api/api';
import { ApiError } from '@/core/api/api-error';
import { randomId } from '@/core/api/random-id';
import { getActiveLocale } from '@/i18n/t';
import { ensureExperienceSession, experienceBranch, experienceSessionId } from './experience-session';

export type JourneyStep =
  | 'goal'
  | 'contact'
  | 'verify'
  | 'task_intent'
  | 'local_activation'
  | 'local_pricing'
  | 'local_area'
  | 'local_trust'
  | 'local_publish'
  | 'professional_activation'
  | 'success';

/** What tells one event from another. */
interface Happening {
  eventName: 'journey_started' | 'step_viewed' | 'journey_resumed' | 'action_succeeded' | 'action_failed';
  outcome: 'INFO' | 'SUCCESS' | 'FAILURE';
  stepKey?: JourneyStep;
  actionKey?: string;
  errorCategory?: 'VALIDATION';
  errorCode?: string;
  properties?: Record<string, unknown>;
}

interface ExperienceEvent extends Happening {
  eventId: string;
  sessionId: string;
  featureKey: 'onboarding';
  journeyKey: 'activation';
  journeyVersion: 2;
  branchKey?: string;
  occurredAt: string;
}

const BATCH_SIZE = 20;
const MOST_KEPT = 60;
const FLUSH_DELAY_MS = 3000;

/** Oldest first. */
let waiting: ExperienceEvent[] = [];
let isSending = false;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Begins the journey unless one is under way. */
export function startOnboardingJourney(): void {
  if (!ensureExperienceSession().created) return;
  const properties = { device: 'mobile', client: 'android', locale: getActiveLocale() };
  track({ eventName: 'journey_started', outcome: 'INFO', properties });
}

export const trackStepViewed = (stepKey: JourneyStep) =>
  track({ eventName: 'step_viewed', outcome: 'INFO', stepKey });

export const trackJourneyResumed = (stepKey: JourneyStep) =>
  track({ eventName: 'journey_resumed', outcome: 'INFO', stepKey });

export const trackActionSucceeded = (
  stepKey: JourneyStep,
  actionKey: string,
  properties?: Record<string, unknown>,
) => track({ eventName: 'action_succeeded', outcome: 'SUCCESS', stepKey, actionKey, properties });

export function trackValidationFailed(stepKey: JourneyStep, actionKey: string, fieldNames: string[]): void {
  if (!fieldNames.length) return;
  track({
    eventName: 'action_failed',
    outcome: 'FAILURE',
    stepKey,
    actionKey,
    errorCategory: 'VALIDATION',
    errorCode: validationCode(fieldNames),
  });
}

/** Sends the oldest batch now. Never fails. */
export async function flushExperienceEvents(): Promise<void> {
  if (isSending || !waiting.length) return;
  isSending = true;
  const events = waiting.slice(0, BATCH_SIZE);
  waiting = waiting.slice(BATCH_SIZE);
  try {
    await api.post('experience/events', { events });
  } catch (error) {
    const refused = error instanceof ApiError && !error.isNetworkError && error.status < 500;
    if (!refused) keep([...events, ...waiting]);
  }
  isSending = false;
  if (waiting.length) flushSoon();
}

/** Without a journey there is nothing to report. */
function track(happening: Happening): void {
  const sessionId = experienceSessionId();
  if (!sessionId) return;
  const event: ExperienceEvent = {
    eventId: randomId(),
    sessionId,
    featureKey: 'onboarding',
    journeyKey: 'activation',
    journeyVersion: 2,
    branchKey: experienceBranch(),
    occurredAt: new Date().toISOString(),
    ...happening,
  };
  keep([...waiting, event]);
  flushSoon();
}

function keep(events: ExperienceEvent[]) {
  waiting = events.slice(-MOST_KEPT);
}

function flushSoon() {
  timer ??= setTimeout(() => {
    timer = undefined;
    void flushExperienceEvents();
  }, FLUSH_DELAY_MS);
}

/** "phoneNumber" and "bio" give "CLIENT_VALIDATION:BIO:PHONE_NUMBER". */
function validationCode(fieldNames: string[]): string {
  const names = [...fieldNames]
    .sort()
    .map((name) => name.replace(/([a-z0-9])([A-Z])/g, '$1_$2').toUpperCase());
  return ['CLIENT_VALIDATION', ...names]
    .join(':')
    .replace(/[^A-Z0-9_:-]/g, '_')
    .slice(0, 64);
}
