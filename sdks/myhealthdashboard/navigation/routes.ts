/*
 * Names the screens of the dashboard's stack, gives the params that each one takes and says which
 * of them a path can open. The enum values are the keys that join the three: the param list types
 * a `navigate` call and the `params` that a title function gets, and the screen tables and the nav
 * config use the same keys. A screen without a path can still be reached by navigating inside the
 * stack.
 */
import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

import type { HealthNewsContentParams } from '../services/news/types';
import type { ConflictingIntegration } from '../services/tracking/types';

/** A section for each part of the area: a new screen gets its line here, in `MyHealthDashboardParamList` and its own table. */
export enum Screen {
  /**
   * The value is longer than the member's name, so code has to go through the enum and not retype
   * the name as a string.
   */
  LANDING = 'MY_HEALTH_DASHBOARD_LANDING',

  // Action plans
  ACTION_PLAN = 'ACTION_PLAN',
  ACTION_PLAN_START = 'ACTION_PLAN_START',
  ACTION_PLAN_STEP = 'ACTION_PLAN_STEP',
  ACTION_PLAN_CHALLENGE = 'ACTION_PLAN_CHALLENGE',
  ACTION_PLAN_MEAL_PLAN = 'ACTION_PLAN_MEAL_PLAN',
  ACTION_PLAN_RATE_ACTIVITY = 'ACTION_PLAN_RATE_ACTIVITY',
  ACTION_PLAN_RATE_PLAN = 'ACTION_PLAN_RATE_PLAN',
  ACTION_PLAN_LINK_DEVICE = 'ACTION_PLAN_LINK_DEVICE',
  ACTION_PLANS_LANDING = 'ACTION_PLANS_LANDING',

  // Tracking, devices and badges
  ACTIVITY_TRACKING_LANDING = 'ACTIVITY_TRACKING_LANDING',
  ACTIVITY_TRACKING_MANAGE_INTEGRATIONS = 'ACTIVITY_TRACKING_MANAGE_INTEGRATIONS',
  ACTIVITY_TRACKING_INTEGRATION_CONFLICT = 'ACTIVITY_TRACKING_INTEGRATION_CONFLICT',
  HEALTH_CONNECT_INSTRUCTIONS = 'HEALTH_CONNECT_INSTRUCTIONS',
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
  QUESTIONNAIRE_NOTICE = 'QUESTIONNAIRE_NOTICE',
  QUESTIONNAIRE_COMPLETE = 'QUESTIONNAIRE_COMPLETE',
  QUESTIONNAIRE_RECOMMENDATIONS = 'QUESTIONNAIRE_RECOMMENDATIONS',
  /**
   * This value also differs from its member's name: a route looked up as 'PROGRAM_DETAIL' would
   * not be found.
   */
  PROGRAM_DETAIL = 'DASHBOARD_PROGRAM_DETAIL',
  LARK_APP_LINK = 'LARK_APP_LINK',
  CARE_EVOLUTION_SSO = 'CARE_EVOLUTION_SSO',
  PROGRAMS_SSO = 'PROGRAMS_SSO',
}

/**
 * The detail and the notice screens share this shape, so one set of params fits either of them.
 * Only `questionnaireId` must be given.
 */
interface QuestionnaireDetailParams {
  dateOfBirth?: string;
  index?: number;
  isRx?: boolean;
  /** The member, unless given. */
  memberUid?: string;
  /** From 1. */
  page?: number;
  questionnaireId: string;
  screen?: number;
}

/**
 * The object itself may be missing, not just its fields, so a screen that reads these params has
 * to allow for `undefined` first.
 */
type ProgramSignOnParams = { displayProgId?: string; programId?: string } | undefined;

/** One line for each screen that the stack has. */
export type MyHealthDashboardParamList = {
  [Screen.LANDING]: undefined;

  // Action plans
  [Screen.ACTION_PLAN]: undefined;
  [Screen.ACTION_PLAN_START]: { actionPlanId: string };
  [Screen.ACTION_PLAN_STEP]: { stepId: string };
  /**
   * The challenge screen reads the two ids, and the title function in the screen table reads
   * `title`.
   */
  [Screen.ACTION_PLAN_CHALLENGE]: { challengeId: string; stepId: string; title: string };
  /**
   * Same split as for a challenge: the ids are for the screen and `title` is for the header.
   */
  [Screen.ACTION_PLAN_MEAL_PLAN]: { mealPlanId: string; stepId: string; title: string };
  [Screen.ACTION_PLAN_RATE_ACTIVITY]: { activityId: string };
  /**
   * No id is needed, unlike for rating an activity, which has to say which one is rated.
   */
  [Screen.ACTION_PLAN_RATE_PLAN]: undefined;
  [Screen.ACTION_PLAN_LINK_DEVICE]: undefined;
  [Screen.ACTION_PLANS_LANDING]: undefined;

  // Tracking, devices and badges
  [Screen.ACTIVITY_TRACKING_LANDING]: undefined;
  [Screen.ACTIVITY_TRACKING_MANAGE_INTEGRATIONS]: undefined;
  /**
   * The whole integration is passed, not an id to look it up by. No path in the nav config leads
   * here, so the object comes from a caller inside the stack.
   */
  [Screen.ACTIVITY_TRACKING_INTEGRATION_CONFLICT]: { integration: ConflictingIntegration };
  [Screen.HEALTH_CONNECT_INSTRUCTIONS]: undefined;
  [Screen.BADGES_LANDING]: undefined;
  [Screen.ABOUT_BADGES]: { badgeId: string } | undefined;

  // Health news
  [Screen.HEALTH_NEWS_LANDING]: undefined;
  [Screen.HEALTH_NEWS_CATEGORY]: { id: string };
  [Screen.HEALTH_NEWS_CONTENT]: HealthNewsContentParams;
  [Screen.HEALTH_NEWS_SEARCH]: undefined;
  [Screen.HEALTH_NEWS_SEARCH_RESULTS]: { query: string };
  [Screen.CARE_MANAGER_ARTICLE]: Record<string, string> | undefined;

  // Questionnaires and programs
  [Screen.QUESTIONNAIRE_LANDING]: { questionnaireId?: string } | undefined;
  /**
   * A questionnaire id is required here but optional on the landing screen, which is why only the
   * landing title needs a fallback.
   */
  [Screen.QUESTIONNAIRE_DETAIL]: QuestionnaireDetailParams;
  [Screen.QUESTIONNAIRE_NOTICE]: QuestionnaireDetailParams;
  [Screen.QUESTIONNAIRE_COMPLETE]: { memberUid?: string; questionnaireId: string };
  [Screen.QUESTIONNAIRE_RECOMMENDATIONS]: { memberUid?: string; questionnaireId: string };
  [Screen.PROGRAM_DETAIL]: { programId: string };
  [Screen.LARK_APP_LINK]: ProgramSignOnParams;
  [Screen.CARE_EVOLUTION_SSO]: ProgramSignOnParams;
  /**
   * Both fields are optional but the object is not, so the least a caller can pass is `{}`.
   * `extraData` may be text or an object, and the reader has to tell them apart.
   */
  [Screen.PROGRAMS_SSO]: { extraData?: object | string; ssoUrl?: string };
};

/** The paths that lead to a screen of the stack. */
export const myHealthDashboardNavConfig: NavConfig = {
  initialRouteName: Screen.LANDING,
  screens: {
    [Screen.LANDING]: AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD,
    [Screen.ACTION_PLAN_START]: AppUrl.ACTION_PLAN_SETUP,
    [Screen.HEALTH_NEWS_LANDING]: AppUrl.HEALTH_DASHBOARD_NEWSFEED,
    [Screen.QUESTIONNAIRE_LANDING]: AppUrl.QUESTIONNAIRE_WELCOME_VIEW,
    [Screen.PROGRAM_DETAIL]: AppUrl.PROGRAMS_DETAILS,
    [Screen.LARK_APP_LINK]: AppUrl.LARK_SSO_WEBVIEW,
    [Screen.CARE_EVOLUTION_SSO]: AppUrl.CARE_EVOLUTION_SSO_WEBVIEW,
    [Screen.PROGRAMS_SSO]: AppUrl.ENGAGEMENT_PROGRAMS_SSO,
  },
};
