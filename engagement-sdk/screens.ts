import { EngagementRoutes } from './contract';
import type { ScreenList } from './core/types';
import { DashboardScreen } from './dashboard/DashboardScreen';

/** The screens by route: one line for each area's table. */
export const engagementScreens: ScreenList = {
  [EngagementRoutes.DASHBOARD]: { getComponent: () => DashboardScreen },
};
