import { Tenant } from '@models/lib/common';

import { Business } from '@core/models';

import type { SandboxFeature } from '../../backend/feature';
import { HttpError } from '../../backend/HttpError';
import { openRpcSession, renewRpcSession } from '../../backend/rpcSessions';

const TENANTS = { [Business.COMMERCIAL]: Tenant.ORLITH_COMMERCIAL, [Business.TOLVA]: Tenant.ORLITH_MEDICAID };

/** What every micro app needs: the sign-on that the host asks for, its renewal, and the log. */
export const microApps: SandboxFeature = {
  operations: {
    LUMENO_AUTHENTICATE: ({ session }) => ({
      ...openRpcSession(session),
      tenant: TENANTS[session.account.business],
    }),
  },
  procedures: {
    'authentication.v1.refreshSession': (_call, { refreshToken }) => {
      const tokens = renewRpcSession(refreshToken);
      if (!tokens) throw new HttpError(401, 'The refresh token is not valid.');
      return tokens;
    },
    // Nothing is kept: a test reads the batches from the list of requests.
    'utility.v1.log': () => ({}),
  },
};
