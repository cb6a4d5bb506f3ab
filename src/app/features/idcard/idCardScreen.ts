/*
 * Registers the signed-in ID card screen, where one feature flag chooses between the micro app and
 * the native SDK.
 */
import { IdCardLumenoApp } from '@microapps/host/IdCardLumenoApp';

import { CoreFeatures } from '@core/features';
import { AppUrl } from '@core/models';
import { idCardSignedInNavConfig } from '@sdks/idcard/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { IDCardWrapper } from './IDCardWrapper';

export const idCardScreen: FeatureScreen = {
  name: ScreenNames.IDCARD_SDK,
  // Must test the same flag as the component below, or the routes would belong to the front end
  // that is not mounted.
  navConfig: (enabledFeatures) =>
    enabledFeatures.has(CoreFeatures.LUMENO_IDCARD)
      ? { initialRouteName: 'IdCardLanding', screens: { IdCardLanding: AppUrl.IDCARD_LANDING } }
      : idCardSignedInNavConfig,
  getComponent: (enabledFeatures) =>
    enabledFeatures.has(CoreFeatures.LUMENO_IDCARD) ? IdCardLumenoApp : IDCardWrapper,
};
