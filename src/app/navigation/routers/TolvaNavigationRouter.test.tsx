import { AppUrl, Business, TolvaStateCode } from '@core/models';
import { fakeDevice } from '@testing/platform/device';

import { createBusinessContext } from '../../business/createBusinessContext';
import { defaultAppState } from '../../state';
import { TolvaNavigationRouter } from './TolvaNavigationRouter';

test.each([
  [AppUrl.ABOUT_PRIVACY, false],
  [AppUrl.ABOUT_NONDISCRIMINATION, false],
  [`${AppUrl.CARE_TEAM}?id=A7`, `${AppUrl.CARE_TEAM_SDK}?id=A7`],
  [`${AppUrl.FIND_CARE_SEARCH}?zipCode=78702`, `${AppUrl.FIND_CARE_EXTERNAL}?zipCode=78702`],
  ['/providerfinder?zip=78702', `${AppUrl.FIND_CARE_EXTERNAL}?zipCode=78702`],
  ['/Claims', AppUrl.CLAIMS_LANDING],
  [AppUrl.SUBMIT_CLAIMS, AppUrl.CLAIMS_LANDING],
  ['/engagement/questionnaireCategory?questionnaireId=Q7', `${AppUrl.QUESTIONNAIRE_WELCOME_VIEW}?questionnaireId=Q7`],
])('%s leads to %s', async (appUrl, route) => {
  const business = Business.TOLVA;
  const memberContext = { business, state: TolvaStateCode.TX };
  const context = createBusinessContext({ current: { ...defaultAppState, business, loggedIn: true, memberContext } });

  expect(await new TolvaNavigationRouter(context).getRoute(appUrl)).toBe(route);
  await new Promise((resolve) => setTimeout(resolve));
  expect(fakeDevice.openedUrls).toHaveLength(route === false ? 1 : 0);
});
