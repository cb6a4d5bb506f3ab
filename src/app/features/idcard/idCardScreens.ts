/*
 * Registers two ID card screens: the signed-in one, which a feature flag gives to the micro app or
 * the native SDK, and the one for saved cards.
 */
import { CoreFeatures } from '@core/features';
import { AppUrl } from '@core/models';
import { lazyComponent } from '@core/sdk';
import { idCardNavConfig, idCardSignedInNavConfig } from '@sdks/idcard/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { SavedIdCards } from './SavedIdCards';

/**
 * Both front ends are imported lazily, so the one that the flag does not choose need not be
 * loaded.
 */
const IdCardLumenoApp = lazyComponent('IdCardLumenoApp', () => import('@microapps/host/IdCardLumenoApp'));
const IDCardWrapper = lazyComponent('IDCardWrapper', () => import('./IDCardWrapper'));

export const idCardScreen: FeatureScreen = {
  name: ScreenNames.IDCARD_SDK,
  // The routes and the component follow the same flag and have to change together.
  navConfig: (enabledFeatures) =>
    enabledFeatures.has(CoreFeatures.LUMENO_IDCARD)
      ? { initialRouteName: 'IdCardLanding', screens: { IdCardLanding: AppUrl.IDCARD_LANDING } }
      : idCardSignedInNavConfig,
  getComponent: (enabledFeatures) =>
    enabledFeatures.has(CoreFeatures.LUMENO_IDCARD) ? IdCardLumenoApp : IDCardWrapper,
};

export const savedIdCardScreen: FeatureScreen = {
  name: ScreenNames.IDCARD_COLD_STATE_SDK,
  navConfig: idCardNavConfig,
  getComponent: () => SavedIdCards,
};
