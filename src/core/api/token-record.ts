import type { AuthTokens } from '@/core/session/records';
import { deleteItem, getItem, setItem } from '@/platform/secure-store';

import { buildUrl } from './build-url';
import { REQUEST_TIMEOUT_MS } from './config';

/** The tokens of the person who is signed in. */
export interface Session {
  accessToken: string;
  refreshToken: string;
  /** By the phone's clock, in milliseconds since 1970. */
  accessTokenExpiresAt: number;
  /** Whose they are: known at the start without asking the server. */
  userId?: number;
}

type RefreshOutcome =
  | { kind: 'rotated'; session: Session }
  | { kind: 'rejected' }
  | { kind: 'unavailable'; error: unknown; isTimedOut: boolean };

type SessionListener = (session: Session | null) => void;
type SessionChangeHandler = (session: Session | null) => void | Promise<void>;
type UnauthorizedHandler = (reason?: string) => void | Promise<void>;

const STORAGE_KEY = 'norvelith.session.v1';
const LIFETIME_WHEN_UNSAID_S = 300;

let current: Session | null = null;
let signIn = 0;
let refreshInFlight: Promise<RefreshOutcome> | null = null;
let onChange: SessionChangeHandler | null = null;
let onUnauthorized: UnauthorizedHandler | null = null;
const listeners = new Set<SessionListener>();

export const getSession = (): Session | null => current;

/**
 * A number that changes whenever somebody signs in or out, and stays when the tokens are renewed.
 * What waits compares it afterwards, so that nothing begun for one person ends with another.
 */
export const currentSignIn = (): number => signIn;

/** For signing in and out; a refresh replaces the record itself. */
export function setSession(session: Session | null): void {
  signIn += 1;
  refreshInFlight = null;
  current = session;
  announce();
}

export function subscribeToSession(listener: SessionListener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Told of the record that a refresh brings, and waited for before anybody else hears of it. */
export function setSessionChangeHandler(handler: SessionChangeHandler | null): void {
  onChange = handler;
}

/** Told when the server no longer accepts the session. */
export function setUnauthorizedHandler(handler: UnauthorizedHandler | null): void {
  onUnauthorized = handler;
}

/** With what the server says to it. */
export async function endSession(reason?: string): Promise<void> {
  setSession(null);
  void onChange?.(null);
  await onUnauthorized?.(reason);
}

export function sessionFromTokens(tokens: AuthTokens): Session {
  const seconds = Number.isFinite(tokens.access_token_expires_in)
    ? tokens.access_token_expires_in
    : LIFETIME_WHEN_UNSAID_S;
  return {
    accessToken: tokens.access_token,
    refreshToken: tokens.refresh_token,
    accessTokenExpiresAt: Date.now() + seconds * 1000,
  };
}

/** Whoever asks while a refresh runs gets the outcome of that one. Never rejects. */
export function refreshSession(): Promise<RefreshOutcome> {
  if (refreshInFlight) return refreshInFlight;
  const refresh = rotate().finally(() => {
    if (refreshInFlight === refresh) refreshInFlight = null;
  });
  refreshInFlight = refresh;
  return refresh;
}

async function rotate(): Promise<RefreshOutcome> {
  if (!current) return { kind: 'rejected' };
  const startedIn = signIn;
  const stopIfSignedOut = () => {
    if (signIn !== startedIn) throw new Error('Signed out during the refresh');
  };
  const timeout = new AbortController();
  const timer = setTimeout(() => timeout.abort(), REQUEST_TIMEOUT_MS);
  try {
    const reply = await fetch(buildUrl('auth/refresh-token'), {
      method: 'POST',
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
      body: JSON.stringify({ refreshToken: current.refreshToken }),
      signal: timeout.signal,
    });
    if ([400, 401, 403].includes(reply.status)) return { kind: 'rejected' };
    if (!reply.ok) throw new Error(`Refresh failed with ${reply.status}`);
    const tokens = (await reply.json())?.data;
    if (!tokens?.access_token || !tokens.refresh_token) throw new Error('Malformed refresh response');

    stopIfSignedOut();
    const session = { ...sessionFromTokens(tokens), userId: current?.userId };
    current = session;
    await onChange?.(session);
    stopIfSignedOut();
    announce();
    return { kind: 'rotated', session };
  } catch (error) {
    return { kind: 'unavailable', error, isTimedOut: timeout.signal.aborted };
  } finally {
    clearTimeout(timer);
  }
}

const announce = () => listeners.forEach((listener) => listener(current));

/** None when nothing readable is stored. */
export async function readSession(): Promise<Session | null> {
  try {
    const { accessToken, refreshToken, accessTokenExpiresAt, userId } = JSON.parse(
      (await getItem(STORAGE_KEY)) ?? '',
    );
    const isComplete =
      typeof accessToken === 'string' &&
      typeof refreshToken === 'string' &&
      typeof accessTokenExpiresAt === 'number';
    return isComplete ? { accessToken, refreshToken, accessTokenExpiresAt, userId } : null;
  } catch {
    return null;
  }
}

export const writeSession = (session: Session): Promise<void> =>
  setItem(STORAGE_KEY, JSON.stringify(session));

export const clearSession = (): Promise<void> => deleteItem(STORAGE_KEY);
