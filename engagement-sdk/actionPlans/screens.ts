/*
 * Maps the action plan routes to the components that draw them, for the navigation code to
 * register. Each entry wraps its component in a function, so the component is looked up when that
 * function is called, although the static imports above load the modules at once. A new screen
 * needs both an import and an entry under its route.
 */
import { EngagementRoutes } from '../contract';
import type { ScreenList } from '../core/types';
import { Challenge } from './activity/Challenge';
import { MealPlan } from './activity/MealPlan';
import { ActionPlanChangeScreen, ActionPlanSelectScreen } from './plans/ActionPlanSelectScreen';
import { ActionPlanSetupScreen } from './plans/ActionPlanSetupScreen';
import { ActionPlanProgress } from './progress/ActionPlanProgress';
import { ActionPlanRateScreen } from './rate/ActionPlanRateScreen';
import { ActivityRateScreen } from './rate/ActivityRateScreen';
import { ActionPlanStepScreen } from './step/ActionPlanStepScreen';

/**
 * Keyed by route constant, so two entries for the same route cannot stand side by side.
 */
export const actionPlanScreens: ScreenList = {
  [EngagementRoutes.ACTION_PLAN_CHALLENGE]: { getComponent: () => Challenge },
  [EngagementRoutes.ACTION_PLAN_CHANGE]: { getComponent: () => ActionPlanChangeScreen },
  [EngagementRoutes.ACTION_PLAN_MEALPLAN]: { getComponent: () => MealPlan },
  [EngagementRoutes.ACTION_PLAN_PROGRESS]: {
    // The one entry here with navigation options: it declares that the screen brings its own
    // header.
    getComponent: () => ActionPlanProgress,
    navigationOptions: { hasOwnHeader: true },
  },
  [EngagementRoutes.ACTION_PLAN_RATE]: { getComponent: () => ActionPlanRateScreen },
  [EngagementRoutes.ACTION_PLAN_SELECT]: { getComponent: () => ActionPlanSelectScreen },
  [EngagementRoutes.ACTION_PLAN_SETUP]: { getComponent: () => ActionPlanSetupScreen },
  [EngagementRoutes.ACTION_PLAN_STEP]: { getComponent: () => ActionPlanStepScreen },
  [EngagementRoutes.ACTIVITY_RATE]: { getComponent: () => ActivityRateScreen },
};
