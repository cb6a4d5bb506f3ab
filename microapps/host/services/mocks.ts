import { mocksOf } from '@core/service';

import type { lumenoEndpoints } from './endpoints';

const session = { accessToken: 'mock', refreshToken: 'mock' };

// The tenants by their values: their enum would bring the micro apps' schemas into the first script.
export const lumenoMocks = mocksOf<typeof lumenoEndpoints>({
  commercial: { LUMENO_AUTHENTICATE: { ...session, tenant: 'orlith-commercial' } },
  tolva: { LUMENO_AUTHENTICATE: { ...session, tenant: 'orlith-medicaid' } },
});
