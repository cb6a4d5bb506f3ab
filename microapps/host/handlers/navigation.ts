/*
 * Lets a micro app move through the host's screens by destination names: lumenoAppUrlMap turns
 * each name into an AppUrl, and that goes to the host's own linking.
 */
import type { MicroAppNavigationHandler } from '@microapps/runtime';

import { navigationRef } from '@app/navigation/navigationRef';
import type { NavigationHandler } from '@core/host';
import { consoleLog } from '@core/utils';

import { lumenoAppUrlMap } from './lumenoAppUrlMap';

export function createNavigationHandler({ canLinkTo, linkTo }: NavigationHandler): MicroAppNavigationHandler {
  return {
    back() {
      if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
    },
    canNavigate(destination) {
      const action = lumenoAppUrlMap[destination];
      return action !== undefined && canLinkTo(action);
    },
    navigate(destination, params) {
      const action = lumenoAppUrlMap[destination];
      // A name without an AppUrl only logs a warning. Whether the host can open the page is not
      // asked here but in canNavigate.
      if (action) linkTo({ action, params });
      else consoleLog.warn(`LumenoNavigationDestination ${destination} has no configured AppUrl.`);
    },
  };
}
