/*
 * Registers the cold state screen, with a component that is loaded on demand.
 */
import { lazyComponent } from '@core/sdk';
import { coldStateNavConfig } from '@sdks/coldstate/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';

/**
 * Created once at module level, so getComponent returns the same component on each call.
 */
const ColdStateSdkWrapper = lazyComponent('ColdStateSdkWrapper', () => import('./ColdStateSdkWrapper'));

export const coldStateScreen: FeatureScreen = {
  name: ScreenNames.COLD_STATE_SDK,
  navConfig: coldStateNavConfig,
  getComponent: () => ColdStateSdkWrapper,
};
