/*
 * Declares the badges request. BadgesService fills in `{mbrUid}` before each call.
 */
import { endpointsOf, http } from '@core/service';

import type { BadgesResponse } from './wire';

export const badgesEndpoints = {
  GET_BADGES: http.get<BadgesResponse>('/member/secure/api/tcp/engage/member/{mbrUid}/badges'),
};

export const { GET_BADGES } = endpointsOf(badgesEndpoints);
