import type { FeatureScreen } from '../../features/types';
import { ScreenNames } from '../ScreenNames';
import { maintenanceNavConfig } from './maintenanceNavConfig';
import { MaintenanceNavigator } from './MaintenanceNavigator';

export const maintenanceScreen: FeatureScreen = {
  name: ScreenNames.MAINTENANCE_NAV,
  navConfig: maintenanceNavConfig,
  getComponent: () => MaintenanceNavigator,
};
