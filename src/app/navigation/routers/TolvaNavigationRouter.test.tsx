import { AppUrl, Business, TolvaStateCode } from '@core/models';
import { fakeDevice } from '@testing/platform/device';

import { createBusinessContext } from '../../business/createBusinessContext';
import { defaultAppState } from '../../state';
import { TolvaNavigationRouter } from './TolvaNavigationRouter';

const EXTERNAL = ['NONDISCRIMINATION_EXTERNAL', 'PRIVACY_POLICY_EXTERNAL'];

test.each([
  [AppUrl.ABOUT_PRIVACY, EXTERNAL, false],
  [AppUrl.ABOUT_NONDISCRIMINATION, EXTERNAL, false],
  [AppUrl.ABOUT_PRIVACY, [], AppUrl.ABOUT_PRIVACY],
  [`${AppUrl.CARE_TEAM}?id=A7`, [], `${AppUrl.CARE_TEAM_SDK}?id=A7`],
  [`${AppUrl.FIND_CARE_SEARCH}?zipCode=78702`, [], `${AppUrl.FIND_CARE_EXTERNAL}?zipCode=78702`],
  ['/Claims', [], AppUrl.CLAIMS_LANDING],
])('%s with the flags %j leads to %s', async (appUrl, featureFlags, route) => {
  const business = Business.TOLVA;
  const memberContext = { business, featureFlags, state: TolvaStateCode.TX };
  const context = createBusinessContext({ current: { ...defaultAppState, business, loggedIn: true, memberContext } });

  expect(await new TolvaNavigationRouter(context).getRoute(appUrl)).toBe(route);
  await new Promise((resolve) => setTimeout(resolve));
  expect(fakeDevice.openedUrls).toHaveLength(route === false ? 1 : 0);
});
