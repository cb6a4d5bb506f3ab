import { randomBytes } from 'node:crypto';

import type { Account, Person } from '../members';
import { remember } from '../state';

export interface Session {
  token: string;
  account: Account;
  /** Whose data the session shows: the account's owner, or a dependant after a family switch. */
  person: Person;
  /** That of the app, as its last call asked for it. The portal's pages follow it. */
  language?: string;
}

const sessions = remember(() => new Map<string, Session>());

export function openSession(account: Account, person: Person = account): Session {
  account.logins = (account.logins ?? 0) + 1;
  const session: Session = { token: randomBytes(24).toString('base64url'), account, person };
  sessions().set(session.token, session);
  return session;
}

export function closeSession(session: Session): void {
  sessions().delete(session.token);
}

export function findSession(headers: Headers): Session | undefined {
  const credential = headers.get('authorization') ?? headers.get('x-clientauth') ?? headers.get('tolva-token');
  const session = sessions().get(credential?.replace(/^Bearer /, '') ?? '');
  return session?.account.status === 'active' ? session : undefined;
}
