import { z } from 'zod';

import type { Call } from '../backend/Call';
import { HttpError } from '../backend/HttpError';
import { findAccount, type Account } from '../members';
import { CLIENT_IDS, redirectUri } from './provider';

// The back ends are clients of the identity provider and talk to it over HTTP, as real ones would.

export interface Identity {
  account: Account;
  refreshToken: string;
}

const tokenAnswer = z.object({ id_token: z.string(), refresh_token: z.string() });
const idClaims = z.object({ sub: z.string() });

function post(call: Call, path: string, fields: Record<string, string>): Promise<Response> {
  const body = new URLSearchParams({ client_id: CLIENT_IDS[call.business], ...fields });
  return fetch(`${call.url.origin}/oidc${path}`, { method: 'POST', body });
}

async function identify(call: Call, grant: Record<string, string>): Promise<Identity> {
  const answer = tokenAnswer.safeParse(await (await post(call, '/token', grant)).json());
  if (answer.success) {
    const [, payload = ''] = answer.data.id_token.split('.');
    const account = findAccount(idClaims.parse(JSON.parse(Buffer.from(payload, 'base64url').toString())).sub);
    if (account) return { account, refreshToken: answer.data.refresh_token };
  }
  throw new HttpError(401, { code: 'invalid_grant', message: 'The identity provider refused the login.' });
}

export function exchangeCode(call: Call, code: string, codeVerifier: string): Promise<Identity> {
  return identify(call, {
    grant_type: 'authorization_code',
    code,
    code_verifier: codeVerifier,
    redirect_uri: redirectUri(call.url.origin),
  });
}

export function exchangeRefreshToken(call: Call, refreshToken: string): Promise<Identity> {
  return identify(call, { grant_type: 'refresh_token', refresh_token: refreshToken });
}
