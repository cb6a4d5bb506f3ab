import { lazyComponent } from '@core/sdk';
import { idCardNavConfig, idCardSignedInNavConfig } from '@sdks/idcard/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';

const IDCardColdStateWrapper = lazyComponent('IDCardColdStateWrapper', () => import('./IDCardWrapper'));
const IDCardWrapper = lazyComponent('IDCardWrapper', () => import('./IDCardWrapper'));

export const idCardScreen: FeatureScreen = {
  name: ScreenNames.IDCARD_SDK,
  navConfig: idCardSignedInNavConfig,
  getComponent: () => IDCardWrapper,
};

export const savedIdCardScreen: FeatureScreen = {
  name: ScreenNames.IDCARD_COLD_STATE_SDK,
  navConfig: idCardNavConfig,
  getComponent: () => IDCardColdStateWrapper,
};
