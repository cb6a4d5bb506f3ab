/*
 * Works out whose login a request is, from a code, a refresh token or the state of a login that
 * was interrupted earlier. interruptLogin files an identity under a new token, and identify takes
 * it out again when that token comes back as state.
 */
import { randomBytes } from 'node:crypto';

import { z } from 'zod';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { exchangeCode, exchangeRefreshToken, type Identity } from '../../identity/tokens';
import { remember } from '../../state';

const loginBody = z.union([
  z.object({ code: z.string(), codeVerifier: z.string(), state: z.string(), nonce: z.string() }),
  z.object({ refreshToken: z.string(), username: z.string() }),
  z.object({ skipAuth: z.literal(true), state: z.string() }),
]);

/**
 * 24 random bytes give 32 base64url characters, with no padding.
 */
export const newToken = () => randomBytes(24).toString('base64url');

/** Logins that wait for the member to do something, by the token that takes each up again. */
const interruptedLogins = remember(() => new Map<string, Identity>());

export function interruptLogin(identity: Identity): string {
  const token = newToken();
  interruptedLogins().set(token, identity);
  return token;
}

const refusal = () => new HttpError(401, { code: 'invalid_grant', message: 'The login was refused.' });

/** Who a login request is from, whichever of the three proofs it carries. */
export async function identify(call: Call): Promise<Identity> {
  const body = call.parse(loginBody);
  if ('code' in body) return exchangeCode(call, body.code, body.codeVerifier);
  if ('refreshToken' in body) {
    const identity = await exchangeRefreshToken(call, body.refreshToken);
    if (identity.account.username.toLowerCase() !== body.username.toLowerCase()) throw refusal();
    return identity;
  }
  const identity = interruptedLogins().get(body.state);
  // Deleting before the business check makes a token work once, even if the check then refuses it.
  // An unknown token leaves identity undefined, which is refused as well.
  interruptedLogins().delete(body.state);
  if (identity?.account.business !== call.business) throw refusal();
  return identity;
}
