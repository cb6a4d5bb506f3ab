/*
 * Registers the claims tab and the separate submission screen. One feature flag decides whether
 * the tab runs the micro app or the built-in navigator, and the submission screen exists only
 * beside the micro app.
 */
import { pathConfig } from '@apps/claims/paths';
import { ClaimsLumenoApp } from '@microapps/host/ClaimsLumenoApp';

import { CoreFeatures } from '@core/features';
import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';
import { mapValues } from '@core/utils';
import { ClaimsNavigator, NavigatorWithoutLanding } from '@sdks/claims';
import { claimsNavConfig, claimSubmissionNavConfig } from '@sdks/claims/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';

/**
 * Shared by both screens, so that tab and submission switch together.
 */
const hasMicroApp = (enabledFeatures: ReadonlySet<string>) => enabledFeatures.has(CoreFeatures.LUMENO_CLAIMS);

/**
 * Puts the micro app's own paths under the app's prefix: a path x becomes the LUMENO_CLAIMS url
 * followed by /x.
 */
const paths = mapValues(pathConfig, (screen) => ({ ...screen, path: `${AppUrl.LUMENO_CLAIMS}/${screen.path}` }));

/**
 * The entries after the spread must stay there to override it. The landing also answers to the
 * claims history url.
 */
const microAppNavConfig: NavConfig = {
  initialRouteName: 'ClaimsLanding',
  screens: {
    ...paths,
    ClaimsLanding: { ...paths.ClaimsLanding, alias: [AppUrl.CLAIMS_HISTORY] },
    // It says that a claim was sent, and a link sends none.
    ClaimSubmissionConfirmation: {},
  },
};

export const claimsScreen: FeatureScreen = {
  name: ScreenNames.CLAIMS_TAB,
  // Links and component must test the same flag, or a link could name a screen that the mounted
  // navigator does not have.
  navConfig: (enabledFeatures) => (hasMicroApp(enabledFeatures) ? microAppNavConfig : claimsNavConfig),
  getComponent: (enabledFeatures) => (hasMicroApp(enabledFeatures) ? ClaimsLumenoApp : ClaimsNavigator),
};

/** The submission of claims and its history, to which the micro app leads. */
export const claimSubmissionScreen: FeatureScreen = {
  name: ScreenNames.CLAIMS_SDK,
  isAvailable: hasMicroApp,
  navConfig: claimSubmissionNavConfig,
  getComponent: () => NavigatorWithoutLanding,
};
