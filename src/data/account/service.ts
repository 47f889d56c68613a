import { api } from '@/core/api/api';
import { dataOf, type Envelope } from '@/core/api/envelope';
import type { SeekerMode } from '@/core/session/records';
import type { Locale } from '@/i18n/t';

interface SettingsChange {
  name?: string;
  preferredLocale?: Locale;
  activeJobSeekerMode?: SeekerMode;
  isInformalWorker?: true;
  isProfessionalWorker?: true;
}

const updateSettings = (change: SettingsChange) => api.put('settings/update-user-settings', change);

export const updatePreferredLocale = (preferredLocale: Locale) => updateSettings({ preferredLocale });

export const updateUserName = (name: string) => updateSettings({ name });

/** With `enable` the person also gets the mode when they don't have it yet. */
export const switchJobSeekerMode = (mode: SeekerMode, enable: boolean) =>
  updateSettings({
    activeJobSeekerMode: mode,
    ...(enable && (mode === 'PROFESSIONAL' ? { isProfessionalWorker: true } : { isInformalWorker: true })),
  });

export const updateJobMatchEmailPreference = (jobMatchEmailEnabled: boolean) =>
  api.put('notifications/preferences', { jobMatchEmailEnabled });

type ChallengeReply = Envelope<{ challengeId: string }>;

/** Sends the code that must be entered before a contact can be changed. */
export const startStepUp = () =>
  api.post<ChallengeReply>('auth/step-up/challenges', { deliveryChannel: 'SMS' }).then(dataOf);

export const verifyStepUp = (challengeId: string, code: string, idempotencyKey?: string) =>
  api
    .post<Envelope<{ stepUpToken: string }>>(
      `auth/step-up/challenges/${encodeURIComponent(challengeId)}/verify`,
      { code },
      { idempotencyKey },
    )
    .then(({ data }) => data.stepUpToken);

/** Sends a code to the new address. */
export const requestEmailChange = (address: string, stepUpToken: string) =>
  api
    .post<ChallengeReply>('settings/contact-change/request', {
      channel: 'email',
      value: address,
      stepUpToken,
    })
    .then(dataOf);

/** `activateAt` tells from when the new address holds; null when it does at once. */
export async function verifyEmailChange(
  challengeId: string,
  code: string,
  stepUpToken: string,
  idempotencyKey?: string,
) {
  const reply = await api.post<Envelope<{ pendingChange?: { activateAt?: string } } | null> | undefined>(
    'settings/contact-change/verify',
    { channel: 'email', challengeId, code, stepUpToken },
    { idempotencyKey },
  );
  return { activateAt: reply?.data?.pendingChange?.activateAt ?? null };
}
