import { DashboardFeatures } from '@sdks/dashboard/contract';
import { MyHealthDashboardNavigator } from '@sdks/myhealthdashboard';
import { myHealthDashboardNavConfig } from '@sdks/myhealthdashboard/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';

// The shared context is already around it, so the row mounts only the navigator.
export const myHealthDashboardScreen: FeatureScreen = {
  name: ScreenNames.WELLNESS_TAB,
  navConfig: myHealthDashboardNavConfig,
  getComponent: () => MyHealthDashboardNavigator,
  isAvailable: (flags) => flags.has(DashboardFeatures.ENGAGEMENT),
};
