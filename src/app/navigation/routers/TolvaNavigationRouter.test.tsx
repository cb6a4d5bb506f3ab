import { CoreFeatures } from '@core/features';
import { AppUrl, Business, getScreenKey, SCREEN_MAINTENANCE, TolvaStateCode } from '@core/models';
import { fakeDevice } from '@testing/platform/device';

import { createBusinessContext } from '../../business/createBusinessContext';
import { defaultAppState } from '../../state';
import { TavrinNavigationHandler } from '../TavrinNavigationHandler';
import { TolvaNavigationRouter } from './TolvaNavigationRouter';

const current = (memberContext: object = {}) => {
  const business = Business.TOLVA;
  return {
    ...defaultAppState,
    business,
    loggedIn: true,
    memberContext: { business, state: TolvaStateCode.TX, ...memberContext },
  };
};

test('a claim form or plan that this line lacks is not offered, and a visit under maintenance does not open', async () => {
  const featureFlags = [CoreFeatures.MAINTENANCE, `${getScreenKey(AppUrl.VIRTUAL_VISIT)}_${SCREEN_MAINTENANCE}`];
  const context = createBusinessContext({ current: current({ featureFlags }) });
  const screens = {
    Benefits: AppUrl.BENEFITS_LANDING,
    Claims: AppUrl.CLAIMS_LANDING,
    Maintenance: AppUrl.MAINTENANCE,
    Plan: AppUrl.BENEFITS_PLAN_SUMMARY,
  };
  const handler = new TavrinNavigationHandler(context, () => ({ screens }));
  const links = [
    AppUrl.CLAIMS_LANDING,
    AppUrl.SUBMIT_CLAIMS,
    AppUrl.SUBMITTED_CLAIMS,
    AppUrl.BENEFITS_LANDING,
    AppUrl.BENEFITS_PLAN_SUMMARY,
  ];
  expect(links.filter(handler.canLinkTo)).toEqual([AppUrl.CLAIMS_LANDING, AppUrl.BENEFITS_LANDING]);
  await handler.linkToAppUrl(AppUrl.VIRTUAL_VISIT);
  expect(fakeDevice.openedUrls).toEqual([]);
});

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
  const context = createBusinessContext({ current: current() });
  expect(await new TolvaNavigationRouter(context).getRoute(appUrl)).toBe(route);
  await new Promise((resolve) => setTimeout(resolve));
  expect(fakeDevice.openedUrls).toHaveLength(route === false ? 1 : 0);
});
