import { actionPlanScreens } from './actionPlans/screens';
import { carePlanScreens } from './carePlans/screens';
import { consultationScreens } from './consultations/screens';
import { EngagementRoutes } from './contract';
import type { ScreenList } from './core/types';
import { DashboardScreen } from './dashboard/DashboardScreen';
import { deviceScreens } from './devices/screens';
import { healthNewsScreens } from './healthNews/screens';
import { programScreens } from './programs/screens';
import { questionnaireScreens } from './questionnaires/screens';
import { rewardsScreens } from './rewards/screens';

/** The screens by route: one line for each area's table. */
export const engagementScreens: ScreenList = {
  ...deviceScreens,
  ...actionPlanScreens,
  ...programScreens,
  ...carePlanScreens,
  ...healthNewsScreens,
  ...rewardsScreens,
  ...questionnaireScreens,
  ...consultationScreens,
  [EngagementRoutes.DASHBOARD]: { getComponent: () => DashboardScreen },
};
