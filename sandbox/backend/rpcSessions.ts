/*
 * Keeps the short-lived sessions of the micro apps, each reachable by an access token and by a
 * refresh token. Both maps hold the same session object, which is how a renewal finds the access
 * token that it has to retire. Renewing drops both old entries before it opens a new session for
 * the same account and person.
 */
import { randomBytes } from 'node:crypto';

import { remember } from '../state';
import type { Session } from './sessions';

const LIFETIME_SECONDS = 15 * 60;

interface RpcTokens {
  accessToken: string;
  refreshToken: string;
}

interface RpcSession extends Session {
  endsAt: number;
}

const byAccessToken = remember(() => new Map<string, RpcSession>());
const byRefreshToken = remember(() => new Map<string, RpcSession>());

const randomText = () => randomBytes(24).toString('base64url');
const encode = (record: object) => Buffer.from(JSON.stringify(record)).toString('base64url');

/** Signs a member on to the micro apps' back end, which has tokens of its own. */
export function openRpcSession({ account, person }: Pick<Session, 'account' | 'person'>): RpcTokens {
  // In whole seconds, as `exp` is in a JWT: a session opened at 1000 ends at 1900, and
  // `findRpcSession` refuses it from 1900 on.
  const endsAt = Math.floor(Date.now() / 1000) + LIFETIME_SECONDS;
  // The random `jti` keeps two sessions opened within the same second from sharing a token, which
  // is a map key.
  const accessToken = `${encode({ alg: 'none' })}.${encode({ exp: endsAt, jti: randomText() })}.sandbox`;
  const refreshToken = randomText();
  const session = { token: accessToken, account, person, endsAt };
  byAccessToken().set(accessToken, session);
  byRefreshToken().set(refreshToken, session);
  return { accessToken, refreshToken };
}

/** A refresh token is good for one use. */
export function renewRpcSession(refreshToken: string): RpcTokens | undefined {
  const session = byRefreshToken().get(refreshToken);
  if (!session) return undefined;
  byRefreshToken().delete(refreshToken);
  byAccessToken().delete(session.token);
  return openRpcSession(session);
}

export function findRpcSession(headers: Headers): Session | undefined {
  const session = byAccessToken().get(headers.get('authorization')?.replace(/^Bearer /, '') ?? '');
  return session && session.endsAt > Date.now() / 1000 ? session : undefined;
}
