import { z } from 'zod';

import { Business } from '@core/models';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { closeSession, type Session } from '../../backend/sessions';

/** An answer that hands the app this session, in the way of the session's line. */
export function withSession({ account, token }: Session, body: object): Response {
  if (account.business === Business.TOLVA) return Response.json(body, { headers: { 'tolva-token': token } });
  const cookies = ['SMSESSION', 'mod_auth_openidc_session'].map((name): [string, string] => [
    'set-cookie',
    `${name}=${token}; Path=/`,
  ]);
  return Response.json({ ...body, jwtToken: token }, { headers: cookies });
}

export function keepAlive(call: Call): Response {
  return withSession(call.session, {});
}

export function logOut(call: Call): void {
  closeSession(call.session);
}

/** Nothing is cached here, but the call must be for whoever has signed in. */
export function warmUp(call: Call): void {
  if (call.business === Business.TOLVA) return;
  const { usernm } = call.parse(z.object({ usernm: z.string() }));
  if (usernm !== call.account.username) throw new HttpError(403, 'That is not your account.');
}
