import { experienceSessionId } from '@/core/journey/experience-session';
import { getActiveLocale, t } from '@/i18n/t';

import { ApiError, errorDetails, networkFailure, requestCancelled, requestTimedOut } from './api-error';
import { buildUrl } from './build-url';
import { REQUEST_TIMEOUT_MS, UPLOAD_TIMEOUT_MS } from './config';
import { randomId } from './random-id';
import { withTimeLimit } from './time-limit';
import { currentSignIn, endSession, getSession, refreshSession, type Session } from './token-record';

export { buildUrl };

interface RequestOptions {
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** A JSON value or a `FormData`. */
  body?: unknown;
  query?: object;
  /** Sends no token, and leaves the session alone whatever the answer. */
  anonymous?: boolean;
  /** Whoever repeats a write gives the same key again, so that it lands once. */
  idempotencyKey?: string;
  signal?: AbortSignal;
}

/** Resolves to the whole reply, as the server sent it, and fails with an `ApiError`. */
export async function request<Reply>(path: string, options: RequestOptions = {}): Promise<Reply> {
  const isWrite = options.method !== undefined && options.method !== 'GET';
  const sent = isWrite ? { ...options, idempotencyKey: options.idempotencyKey ?? randomId() } : options;
  const reply = await (options.anonymous
    ? send(path, sent)
    : sendSignedIn((token) => send(path, sent, token), options.signal));
  if (reply.status === 204) return undefined as Reply;
  if (reply.status >= 200 && reply.status < 300) return reply.body as Reply;

  const statusText = t('common.errors.status', { status: reply.status });
  const { message, requestId, code, fieldErrors } = errorDetails(reply.body, statusText);
  throw new ApiError(
    message,
    reply.status,
    reply.body,
    requestId,
    code,
    fieldErrors,
    reply.retryAfterSeconds,
  );
}

type CallOptions = Omit<RequestOptions, 'method' | 'body'>;

export const api = {
  get: <Reply>(path: string, options?: CallOptions) => request<Reply>(path, { ...options, method: 'GET' }),
  post: <Reply = void>(path: string, body?: unknown, options?: CallOptions) =>
    request<Reply>(path, { ...options, method: 'POST', body }),
  put: <Reply = void>(path: string, body?: unknown, options?: CallOptions) =>
    request<Reply>(path, { ...options, method: 'PUT', body }),
  patch: <Reply = void>(path: string, body?: unknown, options?: CallOptions) =>
    request<Reply>(path, { ...options, method: 'PATCH', body }),
  delete: <Reply = void>(path: string, options?: CallOptions) =>
    request<Reply>(path, { ...options, method: 'DELETE' }),
};

export const authorizedHeaders = (token?: string, extra: Record<string, string> = {}) => ({
  'Accept-Language': getActiveLocale(),
  ...extra,
  ...(token && { Authorization: `Bearer ${token}` }),
});

interface ServerReply {
  status: number;
  /** The reply as JSON, as text when it is none, or null when it is empty. */
  body: unknown;
  retryAfterSeconds?: number;
}

/**
 * Sends with a token, and once more with a new one when the server no longer takes it. Once the person has left, the
 * answer is nobody's: it counts as cancelled, as does a lost one. Also for what can't go through `api`, such as a reply
 * that is read while it comes.
 */
export async function sendSignedIn<Reply extends { status: number; body?: unknown }>(
  sendWith: (token?: string) => Promise<Reply>,
  signal?: AbortSignal,
): Promise<Reply> {
  const signIn = currentSignIn();
  const token = (await freshSession(signal))?.accessToken;
  if (!token) return sendWith();
  const sendOwn = (own: string) => sendWith(own).finally(() => stopUnlessStill(signIn));
  const first = await sendOwn(token);
  if (first.status !== 401) return first;

  let newer = getSession(); // another request may have renewed it while this one was under way
  if (newer?.accessToken === token) {
    const refresh = await unlessAborted(refreshSession(), signal);
    stopUnlessStill(signIn);
    if (refresh.kind === 'unavailable') throw networkFailure(refresh.error);
    newer = refresh.kind === 'rotated' ? refresh.session : null;
  }
  const last = newer ? await sendOwn(newer.accessToken) : first;
  if (last.status === 401) await endSession(errorDetails(last.body, '').message);
  return last;
}

/** A token that runs out within this time is renewed before it is sent. */
const REFRESH_MARGIN_MS = 30_000;

async function freshSession(signal?: AbortSignal): Promise<Session | null> {
  const session = getSession();
  if (!session || session.accessTokenExpiresAt > Date.now() + REFRESH_MARGIN_MS) return session;
  const signIn = currentSignIn();
  const refresh = await unlessAborted(refreshSession(), signal);
  stopUnlessStill(signIn);
  const newest = getSession();
  // Where that got no answer, the request itself would only have people wait as long again, for a refusal.
  if (refresh.kind === 'unavailable' && refresh.isTimedOut && hasRunOut(newest))
    throw requestTimedOut(refresh.error);
  return newest;
}

const hasRunOut = (session: Session | null) => !!session && session.accessTokenExpiresAt <= Date.now();

/** What was begun for one person is not sent with the token of the next, nor answered to them. */
function stopUnlessStill(signIn: number) {
  if (currentSignIn() !== signIn) throw requestCancelled();
}

/** One exchange with the server, with a time limit of its own. */
async function send(path: string, options: RequestOptions, token?: string): Promise<ServerReply> {
  const { method = 'GET', body, query, idempotencyKey, signal } = options;
  const journeyId = experienceSessionId();
  const isForm = body instanceof FormData;
  return withTimeLimit(
    { timeoutMs: isForm ? UPLOAD_TIMEOUT_MS : REQUEST_TIMEOUT_MS, signal },
    async (attempt) => {
      const reply = await fetch(buildUrl(path, query), {
        method,
        headers: authorizedHeaders(token, {
          Accept: 'application/json',
          ...(body !== undefined && !isForm && { 'Content-Type': 'application/json' }),
          ...(journeyId && { 'x-experience-session-id': journeyId }),
          ...(idempotencyKey && { 'Idempotency-Key': idempotencyKey }),
        }),
        body: isForm ? body : JSON.stringify(body),
        signal: attempt,
      });
      return {
        status: reply.status,
        body: reply.status === 204 ? null : await bodyOf(reply),
        retryAfterSeconds: secondsOf(reply.headers.get('Retry-After')),
      };
    },
  );
}

async function bodyOf(reply: Response): Promise<unknown> {
  const text = await reply.text();
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch (error) {
    // On the phone a reply that breaks off looks like a whole one, and half a list would read as an empty one.
    if (reply.ok && reply.headers.get('Content-Type')?.includes('json')) throw error;
    return text;
  }
}

function secondsOf(retryAfter: string | null): number | undefined {
  const seconds = Number(retryAfter);
  return Number.isFinite(seconds) && seconds > 0 ? Math.ceil(seconds) : undefined;
}

/** Lets a caller go who no longer wants to wait for what others still wait for. */
function unlessAborted<Value>(value: Promise<Value>, signal?: AbortSignal): Promise<Value> {
  if (!signal) return value;
  return new Promise((resolve, reject) => {
    const stop = () => reject(requestCancelled());
    if (signal.aborted) return stop();
    signal.addEventListener('abort', stop);
    value.then(resolve, reject).finally(() => signal.removeEventListener('abort', stop));
  });
}
