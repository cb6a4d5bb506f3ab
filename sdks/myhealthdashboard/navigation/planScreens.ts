/*
 * Ties the action plan routes to their components and titles. Titles come from three places: the
 * content for fixed labels, the route's params for a challenge or a meal plan, and the step screen
 * itself, which has no title here. The two rating screens share the title of the plan screen, so a
 * change to that label shows on all three.
 */
import { ActionPlan } from '../screens/ActionPlan/ActionPlan';
import { ActionPlanChallenge } from '../screens/ActionPlanActivity/ActionPlanChallenge';
import { ActionPlanMealPlan } from '../screens/ActionPlanActivity/ActionPlanMealPlan';
import { ActionPlanRateActivity } from '../screens/ActionPlanRating/ActionPlanRateActivity';
import { ActionPlanRatePlan } from '../screens/ActionPlanRating/ActionPlanRatePlan';
import { ActionPlansLanding } from '../screens/ActionPlansLanding/ActionPlansLanding';
import { ActionPlanStart } from '../screens/ActionPlanStart/ActionPlanStart';
import { ActionPlanStep } from '../screens/ActionPlanStep/ActionPlanStep';
import { LinkDeviceScreen } from '../screens/LinkDevice/LinkDevice';
import { Screen } from './routes';
import type { DashboardScreens } from './types';

export const planScreens = {
  [Screen.ACTION_PLAN]: { getComponent: () => ActionPlan, title: ({ content }) => content.actionPlan.title },
  [Screen.ACTION_PLAN_START]: {
    about: ['actionPlanId'],
    getComponent: () => ActionPlanStart,
    title: ({ content }) => content.actionPlanStart.title,
  },
  // The step sets its own label as its title.
  [Screen.ACTION_PLAN_STEP]: { getComponent: () => ActionPlanStep },
  [Screen.ACTION_PLAN_CHALLENGE]: {
    getComponent: () => ActionPlanChallenge,
    // The title travels in the params, so it is known before the challenge has been read. Whoever
    // navigates here has to pass it along with the ids.
    title: (_context, { params }) => params.title,
  },
  [Screen.ACTION_PLAN_MEAL_PLAN]: {
    getComponent: () => ActionPlanMealPlan,
    // As for a challenge, this title comes from the caller, while the heading inside the screen
    // comes from the meal plan that is read.
    title: (_context, { params }) => params.title,
  },
  [Screen.ACTION_PLAN_RATE_ACTIVITY]: {
    about: ['activityId'],
    getComponent: () => ActionPlanRateActivity,
    title: ({ content }) => content.actionPlan.title,
  },
  [Screen.ACTION_PLAN_RATE_PLAN]: {
    getComponent: () => ActionPlanRatePlan,
    title: ({ content }) => content.actionPlan.title,
  },
  [Screen.ACTION_PLAN_LINK_DEVICE]: {
    getComponent: () => LinkDeviceScreen,
    title: ({ content }) => content.linkDeviceScreen.title,
  },
  [Screen.ACTION_PLANS_LANDING]: {
    getComponent: () => ActionPlansLanding,
    title: ({ content }) => content.actionPlansModule.title,
  },
} satisfies DashboardScreens;
