import { IncentivesNavigator } from '@sdks/incentives';
import { incentivesNavConfig } from '@sdks/incentives/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';

// The shared context is already around it, so the row mounts only the navigator.
export const incentivesScreen: FeatureScreen = {
  name: ScreenNames.INCENTIVES_SDK,
  navConfig: incentivesNavConfig,
  getComponent: () => IncentivesNavigator,
};
