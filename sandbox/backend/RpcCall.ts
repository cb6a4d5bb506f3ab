import { Tenant } from '@models/lib/common';

import { Business } from '@core/models';

import { Call } from './Call';
import { HttpError } from './HttpError';
import { findRpcSession } from './rpcSessions';
import type { Session } from './sessions';

/** One call of a micro app, as its handler sees it. */
export class RpcCall extends Call {
  protected override readonly languageHeaders = ['accept-language'];

  constructor({ headers, url }: Request) {
    const business = headers.get('x-tenant') === Tenant.ORLITH_MEDICAID ? Business.TOLVA : Business.COMMERCIAL;
    super(business, new URL(url), {}, headers, undefined);
  }

  override get session(): Session {
    const session = findRpcSession(this.headers);
    if (session?.account.business !== this.business) throw new HttpError(401, 'The token is missing or not valid.');
    return session;
  }
}
