import { Business, type MemberContext, type PlanCode, TolvaStateCode } from '@core/models';
import { testAppState } from '@testing/appState';

import { createBusinessContext } from '../../business/createBusinessContext';
import { getDashboardSDKConfig } from './getDashboardSDKConfig';

const openAs = (member: Partial<MemberContext>) =>
  createBusinessContext({ current: testAppState({ business: Business.TOLVA, member }) });

test.each(Object.values(TolvaStateCode))(
  'home leads members in %s to the renewal page of the Renewals screen',
  (state) => {
    const context = openAs({ state });
    const { medicaidRenewalUrl } = getDashboardSDKConfig(context);
    expect(medicaidRenewalUrl).toMatch(/^https:/);
    expect(JSON.stringify(context.getContentOverrides('renewals'))).toContain(medicaidRenewalUrl);
  },
);

test('home leads nobody to a renewal whose coverage goes on by itself, as with SSI in Wisconsin', () => {
  const { medicaidRenewalUrl } = getDashboardSDKConfig(
    openAs({ planCode: String('WIMCD_SSI') as PlanCode, state: TolvaStateCode.WI }),
  );
  expect(medicaidRenewalUrl).toBeUndefined();
});
