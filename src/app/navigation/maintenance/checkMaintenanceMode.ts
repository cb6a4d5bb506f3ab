import { CoreFeatures } from '@core/features';
import { AppUrl, getScreenKey, SCREEN_MAINTENANCE } from '@core/models';
import { injectQueryParams } from '@core/utils';
import { surveys } from '@platform/vendors';

import { parseUrl } from '../links/appPath';
import type { NavigationHost } from '../NavigationHost';

const SURVEY_PARAMETER = 'MAINTENANCE_STATUS';

interface MaintenanceCheck {
  showMaintenance: boolean;
  /** The flag that put the screen under maintenance. */
  feature?: string;
}

/** Also tells the survey vendor what is down, so that it doesn't ask the member how the outage went. */
export function checkMaintenanceMode({ enabledFeatures, state }: NavigationHost, path = ''): MaintenanceCheck {
  const { featureFlags = [] } = state.current.memberContext;
  const screenKey = getScreenKey(path);
  const maintenanceFlag = `${screenKey}_${SCREEN_MAINTENANCE}`;
  const outageFlag = `${screenKey}_OUTAGE`;
  const report = (status: string | undefined) => surveys.setCustomParameter(SURVEY_PARAMETER, status);

  report(undefined);
  if (!enabledFeatures.has(CoreFeatures.MAINTENANCE)) return { showMaintenance: false };

  if (featureFlags.includes(maintenanceFlag)) {
    report(outageFlag);
    return { showMaintenance: true, feature: maintenanceFlag };
  }
  if (enabledFeatures.has(CoreFeatures.GLOBAL_OUTAGE)) report(CoreFeatures.GLOBAL_OUTAGE);
  else if (featureFlags.includes(outageFlag)) report(outageFlag);
  return { showMaintenance: false };
}

/** The maintenance screen's app URL, if it takes the place of `appUrl`. */
export function getMaintenanceUrl(businessContext: NavigationHost, appUrl: string): string | undefined {
  const { pathname } = parseUrl(appUrl);
  // Another check would clear what the first one has told the survey vendor.
  if (pathname === AppUrl.MAINTENANCE) return undefined;
  const { feature } = checkMaintenanceMode(businessContext, pathname);
  return feature && injectQueryParams(AppUrl.MAINTENANCE, { feature });
}
