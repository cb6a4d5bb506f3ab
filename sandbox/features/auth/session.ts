import { Business } from '@core/models';

import type { Call } from '../../backend/Call';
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
