import { Incentives } from '@core/models';
import { mocksOf } from '@core/service';

import type { incentivesEndpoints } from '../services/endpoints';

export const incentivesMocks = mocksOf<typeof incentivesEndpoints>({
  both: {
    GET_INCENTIVE_ELIGIBILITY: { groups: [{ groupId: 'G20418', planName: 'Choice PPO 1500' }] },
    GET_INCENTIVE_TOKEN: {
      id: 'member-1',
      memberStatus: Incentives.IncentiveEligibilityStatus.SUCCESS,
      proxyId: 'proxy-1',
      timestamp: '2026-01-05T15:00:00Z',
      token: 'mock-signature',
      vendorClientId: 'G20418',
    },
    UPDATE_INCENTIVE_ACTIVITY: {},
    UPDATE_INCENTIVE_AUDIT: {},
  },
});
