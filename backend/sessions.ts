import { randomBytes, randomUUID } from 'node:crypto';
import type { AuthTokens } from '@/core/session/records';
import type { Account, Session, Token } from './tables/accounts';
import { DAY, instant, SECOND, type World } from './world';

export const secret = () => randomBytes(24).toString('base64url');

/** Signs an account in on one more device. */
export function openSession(
  world: World,
  user: Account,
  userAgent: string | null,
  assuranceLevel: Session['assuranceLevel'] = 'CODE',
): AuthTokens {
  const session = {
    id: randomUUID(),
    userId: user.id,
    userAgent,
    assuranceLevel,
    lastUsedAt: instant(world),
  };
  world.sessions.set(session.id, session);
  return newTokens(world, session.id);
}

/** The session of an access token that is still good. */
export function sessionOfToken(world: World, accessToken: string) {
  const token = alive(world, world.accessTokens.get(accessToken));
  return token && world.sessions.get(token.sessionId);
}

/**
 * A new pair for a refresh token. The token stays good until its successor is used: an app that was killed
 * before it could store the new pair is still signed in.
 */
export function refresh(world: World, refreshToken: string): AuthTokens | undefined {
  const token = alive(world, world.refreshTokens.get(refreshToken));
  if (!token || !world.sessions.has(token.sessionId)) return undefined;
  for (const [older, { sessionId }] of world.refreshTokens) {
    if (older === refreshToken) break;
    if (sessionId === token.sessionId) world.refreshTokens.delete(older);
  }
  return newTokens(world, token.sessionId);
}

export function endSession(world: World, sessionId: string) {
  world.sessions.delete(sessionId);
  for (const tokens of [world.accessTokens, world.refreshTokens]) {
    for (const [token, { sessionId: owner }] of tokens) if (owner === sessionId) tokens.delete(token);
  }
  world.live.endSession(sessionId);
}

function newTokens(world: World, sessionId: string): AuthTokens {
  const seconds = world.options.accessTokenSeconds;
  const [access_token, refresh_token] = [secret(), secret()];
  world.accessTokens.set(access_token, { sessionId, expiresAt: world.now() + seconds * SECOND });
  world.refreshTokens.set(refresh_token, { sessionId, expiresAt: world.now() + 30 * DAY });
  return { access_token, refresh_token, access_token_expires_in: seconds };
}

const alive = (world: World, token: Token | undefined) =>
  token && token.expiresAt > world.now() ? token : undefined;
