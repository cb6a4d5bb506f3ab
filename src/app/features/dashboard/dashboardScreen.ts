import { dashboardNavConfig } from '@sdks/dashboard/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { DashboardWrapper } from './DashboardWrapper';

export const dashboardScreen: FeatureScreen = {
  name: ScreenNames.DASHBOARD_TAB,
  navConfig: dashboardNavConfig,
  getComponent: () => DashboardWrapper,
};
