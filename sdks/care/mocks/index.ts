/*
 * Gives the session endpoint a mock answer with a non-empty key.
 */
import { mocksOf } from '@core/service';

import type { careEndpoints } from '../services/endpoints';

export const careMocks = mocksOf<typeof careEndpoints>({
  both: { GET_VIRTUAL_CARE_SESSION_DETAILS: { ssoKey: 'session-1' } },
});
