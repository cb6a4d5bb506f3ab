import { endpointsOf, http } from '@core/service';

import type { IncentiveEligibilityResponse, IncentiveTokenResponse } from './wire';

export const incentivesEndpoints = {
  GET_INCENTIVE_ELIGIBILITY: http.get<IncentiveEligibilityResponse>('/incentives/eligibility'),
  // Who has it can spend the member's rewards.
  GET_INCENTIVE_TOKEN: http.get<IncentiveTokenResponse>('/incentives/token', { allowedInEmulation: false }),
  UPDATE_INCENTIVE_ACTIVITY: http.post('/incentives/activities'),
  UPDATE_INCENTIVE_AUDIT: http.post('/incentives/audit', { allowedInEmulation: true }),
};

export const { GET_INCENTIVE_ELIGIBILITY, GET_INCENTIVE_TOKEN, UPDATE_INCENTIVE_ACTIVITY, UPDATE_INCENTIVE_AUDIT } =
  endpointsOf(incentivesEndpoints);
