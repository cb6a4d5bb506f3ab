import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

export enum Screen {
  MAINTENANCE = 'Maintenance',
}

export type MaintenanceParamList = { [Screen.MAINTENANCE]: { feature?: string } | undefined };

export const maintenanceNavConfig: NavConfig = {
  initialRouteName: Screen.MAINTENANCE,
  screens: { [Screen.MAINTENANCE]: AppUrl.MAINTENANCE },
};
