/*
 * Maps the care plan routes to the components that show them. Only the completion screen is
 * flagged with isEnd.
 */
import { EngagementRoutes } from '../contract';
import type { ScreenList } from '../core/types';
import { CarePlanDetailPage } from './article/CarePlanDetailPage';
import { CarePlanCompleted } from './completed/CarePlanCompleted';
import { CarePlanGoalDetails } from './goalDetails/CarePlanGoalDetails';
import { CarePlanGoals } from './goals/CarePlanGoals';
import { CarePlanStart } from './start/CarePlanStart';

/**
 * A route's component is looked up when getComponent is called, but the static imports above load
 * all five modules along with this one.
 */
export const carePlanScreens: ScreenList = {
  [EngagementRoutes.CAREPLAN_COMPLETED]: { getComponent: () => CarePlanCompleted, isEnd: true },
  [EngagementRoutes.CAREPLAN_GOALS]: { getComponent: () => CarePlanGoals },
  [EngagementRoutes.CAREPLAN_GOAL_DETAILS]: { getComponent: () => CarePlanGoalDetails },
  [EngagementRoutes.CAREPLAN_START]: { getComponent: () => CarePlanStart },
  [EngagementRoutes.CARE_MANAGER_ARTICLE]: { getComponent: () => CarePlanDetailPage },
};
