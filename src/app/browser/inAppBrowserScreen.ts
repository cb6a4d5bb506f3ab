import { AppUrl } from '@core/models';

import type { FeatureScreen } from '../features/types';
import { ScreenNames } from '../navigation/ScreenNames';
import { InAppBrowserNavigator } from './InAppBrowserNavigator';
import { webviewPages } from './webviewConfig';

export const inAppBrowserScreen: FeatureScreen = {
  name: ScreenNames.IN_APP_BROWSER_NAV,
  navConfig: {
    screens: {
      ...Object.fromEntries(webviewPages.map(([screenName, path]) => [screenName, path])),
      [ScreenNames.COVID_RESOURCES_SSO]: AppUrl.COVID_RESOURCES,
    },
  },
  getComponent: () => InAppBrowserNavigator,
};
