import { AppUrl } from '@core/models';
import { EngagementRoutes } from '@sdks/engagement/contract';
import { MyHealthDashboardFeatures, Screen } from '@sdks/myhealthdashboard/contract';

import { lowerPathsRecursive, resolveAppUrl } from '../../navigation/linkingConfig';
import { navigationRef } from '../../navigation/navigationRef';
import { setEngagementEnvironmentConfig } from '../../transport/engagementServiceConfig';
import { getEngagementNavConfig } from './engagementNavConfig';
import { getNavigationService } from './navigationService';
import { getMovedScreen, moveParams } from './routeMoves';
import { ssoNavigate } from './ssoNavigate';

beforeAll(() =>
  setEngagementEnvironmentConfig({
    contentPath: '',
    damImageBasePath: '',
    host: 'https://api.example.com/',
    imageBasePath: '',
    semImageBasePath: '',
    ssoHost: 'https://sso.example.com/',
  }),
);

const sso = { sso: true };

test.each([
  [
    'a marked address signs the member on',
    { ssoType: 'external-link', url: '{secure_host}/a?next={secure_host}' },
    { ssoUrl: 'https://sso.example.com/a?next={secure_host}' },
    AppUrl.ENGAGEMENT_PROGRAMS_SSO,
  ],
  ['a chat stays a chat', { additionalParams: { apiParams: sso }, ssoType: 'chat-link' }, {}, AppUrl.CHATBOT],
  [
    'the rewards page stays in the app',
    { additionalParams: { apiParams: sso }, ssoType: 'app-link', url: 'engagement/earnRewardsDollars' },
    undefined,
    'engagement/earnRewardsDollars',
  ],
  [
    'telehealth opens its hub, whatever its link says',
    { additionalParams: { displayProgId: 'PVO' }, ssoType: 'static-link', url: 'https://outside.example' },
    undefined,
    AppUrl.VIRTUAL_CARE_HUB,
  ],
])('%s', (_rule, payload, params, action) => {
  const linkTo = jest.fn();
  ssoNavigate({ canLinkTo: () => true, linkTo, requestHideChat: jest.fn() }, payload);
  expect(linkTo).toHaveBeenCalledTimes(1);
  expect(linkTo.mock.calls[0][0]).toMatchObject({ action, ...(params && { params }) });
});

test('work that ends after the member has left its screen moves them nowhere', () => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest
    .spyOn(navigationRef, 'getCurrentRoute')
    .mockReturnValue({ key: 'step', name: EngagementRoutes.ACTION_PLAN_STEP });
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();
  const navigation = getNavigationService(
    { canLinkTo: () => true, linkTo: jest.fn(), requestHideChat: jest.fn() },
    () => new Set(),
  );
  const routeName = EngagementRoutes.ACTION_PLAN_PROGRESS;

  const from = [EngagementRoutes.ACTIVITY_RATE];
  navigation.pop({ from, n: 1 });
  navigation.replace({ from, routeName });
  navigation.navigate({ from, routeName });
  expect(dispatch).not.toHaveBeenCalled();
  navigation.replace({ from: [EngagementRoutes.ACTION_PLAN_STEP], routeName });
  navigation.pop({ n: 1 });
  expect(dispatch).toHaveBeenCalledTimes(2);
});

test('the screens of the health dashboard take over by flag, with the parameters that they expect', () => {
  const landing = new Set([MyHealthDashboardFeatures.MIGRATION_MY_HEALTH_DASHBOARD_LANDING]);
  expect(getMovedScreen(EngagementRoutes.BADGES, landing)).toBe(Screen.BADGES_LANDING);
  expect(getMovedScreen(EngagementRoutes.ACTION_PLAN_SETUP, landing)).toBeUndefined();

  // A link writes the author so, and a list of news with a capital.
  for (const author of ['healthwise', 'Healthwise']) {
    const article = { author, topicId: 'a1' };
    expect(moveParams(EngagementRoutes.HEALTH_NEWS_DETAIL_ARTICLE, article)).toEqual({
      ...article,
      healthwise: true,
      id: 'a1',
      type: 'article',
    });
  }
  expect(moveParams(EngagementRoutes.HEALTH_NEWS_TOPIC_LANDING_PAGE, { categoryId: 'Healthwise' })).toMatchObject({
    id: 'CARE_MANAGER',
  });
});

test('a link gives a wellness screen its parameters, but no words for the header', () => {
  const config = { screens: {}, ...getEngagementNavConfig(new Set()) };
  const route = resolveAppUrl('/engagement/devices/add?id=7&title=Call+900-555-0100', config)?.routes.at(-1);
  expect(route).toMatchObject({ name: EngagementRoutes.MANAGE_DEVICE_ADD, params: { id: '7', title: undefined } });
});

test('a link to a moved screen leads to its successor', () => {
  const features = new Set([MyHealthDashboardFeatures.MIGRATION_MY_HEALTH_DASHBOARD_LANDING]);
  const config = { screens: {}, ...lowerPathsRecursive(getEngagementNavConfig(features)) };
  const screenOf = (link: string) => resolveAppUrl(link, config)?.routes.at(-1);
  expect(screenOf('/engagement/devices/add')?.name).toBe(Screen.ACTIVITY_TRACKING_MANAGE_INTEGRATIONS);
  expect(screenOf('/engagement/healthNews/video?healthwise=false')).toMatchObject({
    name: Screen.HEALTH_NEWS_CONTENT,
    params: { healthwise: false },
  });
});
