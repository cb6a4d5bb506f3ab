import { Tenant } from '@models/lib/common';

import { mocksOf } from '@core/service';

import type { lumenoEndpoints } from './endpoints';

const session = { accessToken: 'mock', refreshToken: 'mock' };

export const lumenoMocks = mocksOf<typeof lumenoEndpoints>({
  commercial: { LUMENO_AUTHENTICATE: { ...session, tenant: Tenant.ORLITH_COMMERCIAL } },
  tolva: { LUMENO_AUTHENTICATE: { ...session, tenant: Tenant.ORLITH_MEDICAID } },
});
