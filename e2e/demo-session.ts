import { setTimeout as wait } from 'node:timers/promises';

import type { AuthChallenge } from '../src/core/session/records';

/** Demo accounts by first name; the last two digits of their phone numbers. */
const accounts = {
  alice: 1,
  jean: 2,
  claudine: 3,
  diane: 4,
  olivier: 5,
  patrick: 6,
  grace: 7,
  yves: 8,
  emmanuel: 9,
  chantal: 10,
  eric: 11,
  solange: 12,
  innocent: 13,
  vestine: 14,
  joseph: 15,
  fabrice: 16,
  esther: 17,
};
export type DemoAccount = keyof typeof accounts;

export const isDemoAccount = (name: string): name is DemoAccount => name in accounts;
export const phoneOf = (account: DemoAccount) => `+250788000${String(accounts[account]).padStart(3, '0')}`;

/** Signs a demo account in at the backend, and gives what a phone keeps on which this person is at home. */
export async function demoSession(
  backend: string,
  account: DemoAccount,
): Promise<[key: string, value: string][]> {
  // Yves has no proved phone: his codes go by e-mail.
  const identifier = account === 'yves' ? 'yves@example.com' : phoneOf(account);
  const { challengeId } = await post(backend, 'auth/challenges', {
    identifier,
    purpose: 'SIGN_IN',
    passkeyCapable: false,
  });
  let reply = await post(backend, `auth/challenges/${challengeId}/verify`, {
    code: await codeFor(backend, identifier),
    supportsResumeConfirmation: true,
  });
  if (reply.nextAction === 'CONFIRM_RESUME') {
    reply = await post(backend, 'auth/resume/confirm', { resumeToken: reply.resumeToken });
  }
  if (!reply.access_token || !reply.access_token_expires_in)
    throw new Error(`${account} can't sign in by one code: ${JSON.stringify(reply)}`);
  const session = {
    accessToken: reply.access_token,
    refreshToken: reply.refresh_token,
    accessTokenExpiresAt: Date.now() + reply.access_token_expires_in * 1000,
    userId: reply.user?.id,
  };
  return [
    ['norvelith.session.v1', JSON.stringify(session)],
    [`norvelith.employer-intent-seen.${reply.user?.id}.v1`, '1'],
  ];
}

/** The newest code that the desk shows for a contact. The first one may still be on its way there. */
export async function codeFor(backend: string, contact: string): Promise<string> {
  for (let tries = 0; tries < 50; tries++) {
    const reply = await fetch(`${backend}/desk/sent?to=${encodeURIComponent(contact)}`);
    const { data } = (await reply.json()) as { data: { code?: string }[] };
    const code = data.find((sent) => sent.code)?.code;
    if (code) return code;
    await wait(100);
  }
  throw new Error(`No code was sent to ${contact}`);
}

async function post(backend: string, path: string, body: object) {
  const reply = await fetch(`${backend}/api/v1/${path}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', 'idempotency-key': crypto.randomUUID() },
    body: JSON.stringify(body),
  });
  const { data, message } = (await reply.json()) as { data: AuthChallenge; message?: string };
  if (!reply.ok) throw new Error(`${path}: ${message}`);
  return data;
}
