import { CareNavigator, VirtualCareNavigator } from '@sdks/care';
import { CareFeatures, careNavConfig } from '@sdks/care/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';

// The shared context is already around them, so the rows mount only the navigators.
export const careScreens: FeatureScreen[] = [
  { name: ScreenNames.CARE_TAB, navConfig: careNavConfig, getComponent: () => CareNavigator },
  {
    name: ScreenNames.PVO_TAB,
    getComponent: () => VirtualCareNavigator,
    // Without the product there is no visit to offer on the tab.
    isAvailable: (flags) => flags.has(CareFeatures.HAS_PVO),
  },
];
