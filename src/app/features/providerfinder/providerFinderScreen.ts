import { providerFinderNavConfig } from '@sdks/providerfinder/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { ReroRaroWrapper } from './ReroRaroWrapper';

export const providerFinderScreen: FeatureScreen = {
  name: ScreenNames.PROVIDER_FINDER_SDK,
  navConfig: providerFinderNavConfig,
  getComponent: () => ReroRaroWrapper,
  // Nothing leads to a stack without paths.
  isAvailable: () => Object.keys(providerFinderNavConfig.screens ?? {}).length > 0,
};
