import { mocksOf } from '@core/service';

import type { transportEndpoints } from './endpoints';

export const transportMocks = mocksOf<typeof transportEndpoints>({
  both: { GET_OKTA_SESSION_TOKEN: {} },
  tolva: {
    GET_SSO_ASCA: { samlUrl: 'https://care.asca.example/sign-on', ssoParameters: { SAMLResponse: 'c2FuZGJveA==' } },
  },
});
