import { AppUrl } from '@core/models';
import { DashboardFeatures } from '@sdks/dashboard/contract';

import type { FeatureScreen } from '../features/types';
import { ScreenNames } from '../navigation/ScreenNames';
import { InAppBrowserNavigator } from './InAppBrowserNavigator';
import { webviewPages } from './webviewConfig';

/** Pages that are screens of the app for whoever has My Health. */
const IN_WELLNESS_AREA = [AppUrl.PHARMACY_CPCC_SCHEDULE_APPOINTMENT];

export const inAppBrowserScreen: FeatureScreen = {
  name: ScreenNames.IN_APP_BROWSER_NAV,
  navConfig: (enabledFeatures) => ({
    screens: {
      ...Object.fromEntries(
        webviewPages
          .filter(([, path]) => !(enabledFeatures.has(DashboardFeatures.ENGAGEMENT) && IN_WELLNESS_AREA.includes(path)))
          .map(([screenName, path]) => [screenName, path]),
      ),
      [ScreenNames.COVID_RESOURCES_SSO]: AppUrl.COVID_RESOURCES,
    },
  }),
  getComponent: () => InAppBrowserNavigator,
};
