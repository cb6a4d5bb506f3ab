import { Business, TolvaStateCode } from '@core/models';
import { testAppState } from '@testing/appState';

import { createBusinessContext } from '../../business/createBusinessContext';
import { getDashboardSDKConfig } from './getDashboardSDKConfig';

test.each(Object.values(TolvaStateCode))(
  'home leads members in %s to the renewal page of the Renewals screen',
  (state) => {
    const context = createBusinessContext({ current: testAppState({ business: Business.TOLVA, member: { state } }) });
    const { medicaidRenewalUrl } = getDashboardSDKConfig(context);
    expect(medicaidRenewalUrl).toMatch(/^https:/);
    expect(JSON.stringify(context.getContentOverrides('renewals'))).toContain(medicaidRenewalUrl);
  },
);
