import type { MaintenanceInterceptor } from '@core/host';

import type { NavigationHost } from '../NavigationHost';
import { ScreenNames } from '../ScreenNames';
import { checkMaintenanceMode } from './checkMaintenanceMode';
import { Screen } from './maintenanceNavConfig';

export function createMaintenanceInterceptor(
  businessContext: NavigationHost,
  navigationHandler: { getAppUrlForScreen(screenName: string): string | undefined },
): MaintenanceInterceptor {
  return {
    checkAndIntercept(screenName, navigation) {
      try {
        const appUrl = navigationHandler.getAppUrlForScreen(screenName);
        const feature = appUrl && checkMaintenanceMode(businessContext, appUrl).feature;
        if (!feature) return false;
        navigation.navigate(ScreenNames.MAINTENANCE_NAV, { screen: Screen.MAINTENANCE, params: { feature } });
        return true;
      } catch {
        // A failed check must not lock the member out of a screen.
        return false;
      }
    },
  };
}
