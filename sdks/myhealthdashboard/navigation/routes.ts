import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

import type { HealthNewsContentParams } from '../services/news/types';

/** A section for each part of the area: a new screen gets its line here, in `MyHealthDashboardParamList` and its own table. */
export enum Screen {
  LANDING = 'MY_HEALTH_DASHBOARD_LANDING',

  // Action plans
  ACTION_PLAN = 'ACTION_PLAN',
  ACTION_PLAN_START = 'ACTION_PLAN_START',
  ACTION_PLAN_STEP = 'ACTION_PLAN_STEP',
  ACTION_PLAN_CHALLENGE = 'ACTION_PLAN_CHALLENGE',
  ACTION_PLAN_MEAL_PLAN = 'ACTION_PLAN_MEAL_PLAN',
  ACTION_PLAN_RATE_ACTIVITY = 'ACTION_PLAN_RATE_ACTIVITY',
  ACTION_PLAN_RATE_PLAN = 'ACTION_PLAN_RATE_PLAN',

  // Tracking, devices and badges
  ACTIVITY_TRACKING_LANDING = 'ACTIVITY_TRACKING_LANDING',
  ACTIVITY_TRACKING_MANAGE_INTEGRATIONS = 'ACTIVITY_TRACKING_MANAGE_INTEGRATIONS',
  ACTIVITY_TRACKING_INTEGRATION_CONFLICT = 'ACTIVITY_TRACKING_INTEGRATION_CONFLICT',
  BADGES_LANDING = 'BADGES_LANDING',
  ABOUT_BADGES = 'ABOUT_BADGES',

  // Health news
  HEALTH_NEWS_LANDING = 'HEALTH_NEWS_LANDING',
  HEALTH_NEWS_CATEGORY = 'HEALTH_NEWS_CATEGORY',
  HEALTH_NEWS_CONTENT = 'HEALTH_NEWS_CONTENT',
  HEALTH_NEWS_SEARCH = 'HEALTH_NEWS_SEARCH',
  HEALTH_NEWS_SEARCH_RESULTS = 'HEALTH_NEWS_SEARCH_RESULTS',
  CARE_MANAGER_ARTICLE = 'CARE_MANAGER_ARTICLE',

  // Questionnaires and programs
  QUESTIONNAIRE_LANDING = 'QUESTIONNAIRE_LANDING',
  QUESTIONNAIRE_DETAIL = 'QUESTIONNAIRE_DETAIL',
}

/** One line for each screen that the stack has. */
export type MyHealthDashboardParamList = {
  [Screen.LANDING]: undefined;

  // Action plans

  // Tracking, devices and badges

  // Health news
  [Screen.HEALTH_NEWS_LANDING]: undefined;
  [Screen.HEALTH_NEWS_CATEGORY]: { id: string };
  [Screen.HEALTH_NEWS_CONTENT]: HealthNewsContentParams;
  [Screen.HEALTH_NEWS_SEARCH]: undefined;
  [Screen.HEALTH_NEWS_SEARCH_RESULTS]: { query: string };
  [Screen.CARE_MANAGER_ARTICLE]: Record<string, string> | undefined;

  // Questionnaires and programs
};

/** The paths that lead to a screen of the stack. */
export const myHealthDashboardNavConfig: NavConfig = {
  initialRouteName: Screen.LANDING,
  screens: {
    [Screen.LANDING]: AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD,
    [Screen.HEALTH_NEWS_LANDING]: AppUrl.HEALTH_DASHBOARD_NEWSFEED,
  },
};
