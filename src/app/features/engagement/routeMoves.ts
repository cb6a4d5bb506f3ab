/*
 * Translates the wellness area's routes, and the parameters that go with them, into those of the
 * health dashboard. getMovedScreen depends on the enabled flags and returns undefined for a route
 * that stays where it is. moveParams does not look at the flags: it adds parameters by route alone
 * and keeps the caller's own, so that either area's screen finds what it reads.
 */
import * as Engagement from '@core/models/engagement';
import { EngagementRoutes as Route } from '@sdks/engagement/contract';
import { MyHealthDashboardFeatures as Flag, Screen } from '@sdks/myhealthdashboard/contract';

/** The screens of the health dashboard that take the place of this area's, by the flag that moves them. */
const moves: Partial<Record<Flag, Partial<Record<string, Screen>>>> = {
  [Flag.MIGRATION_ACTION_PLANS]: {
    [Route.ACTION_PLAN_PROGRESS]: Screen.ACTION_PLAN,
    [Route.ACTION_PLAN_RATE]: Screen.ACTION_PLAN_RATE_PLAN,
    [Route.ACTION_PLAN_SELECT]: Screen.ACTION_PLANS_LANDING,
    [Route.ACTION_PLAN_SETUP]: Screen.ACTION_PLAN_START,
    [Route.ACTIVITY_RATE]: Screen.ACTION_PLAN_RATE_ACTIVITY,
  },
  [Flag.MIGRATION_MY_HEALTH_DASHBOARD_LANDING]: {
    [Route.BADGES]: Screen.BADGES_LANDING,
    [Route.BADGES_ABOUT]: Screen.ABOUT_BADGES,
    [Route.DASHBOARD]: Screen.LANDING,
    [Route.HEALTH_NEWS]: Screen.HEALTH_NEWS_LANDING,
    [Route.HEALTH_NEWS_DETAIL_ARTICLE]: Screen.HEALTH_NEWS_CONTENT,
    [Route.HEALTH_NEWS_DETAIL_RECIPE]: Screen.HEALTH_NEWS_CONTENT,
    [Route.HEALTH_NEWS_DETAIL_VIDEO]: Screen.HEALTH_NEWS_CONTENT,
    [Route.HEALTH_NEWS_SEARCH]: Screen.HEALTH_NEWS_SEARCH,
    [Route.HEALTH_NEWS_SEARCH_RESULTS]: Screen.HEALTH_NEWS_SEARCH_RESULTS,
    [Route.HEALTH_NEWS_TOPIC_LANDING_PAGE]: Screen.HEALTH_NEWS_CATEGORY,
    [Route.MANAGE_DEVICE_ADD]: Screen.ACTIVITY_TRACKING_MANAGE_INTEGRATIONS,
    [Route.MANAGE_DEVICE_LANDING]: Screen.ACTIVITY_TRACKING_LANDING,
    [Route.QUESTIONNAIRE_WELCOME_VIEW]: Screen.QUESTIONNAIRE_LANDING,
  },
};

/** Both areas show these. */
const shared: Partial<Record<string, Screen>> = {
  [Route.HEALTH_CONNECT_INSTRUCTIONS]: Screen.HEALTH_CONNECT_INSTRUCTIONS,
};

/**
 * Walks the flags in the order of the table and takes the first enabled one that lists the route.
 * BADGES becomes BADGES_LANDING with the landing flag on. With it off the result is undefined, and
 * the caller keeps its own route.
 */
export function getMovedScreen(route: string, enabledFeatures: ReadonlySet<string>): Screen | undefined {
  for (const [flag, screens] of Object.entries(moves)) {
    const screen = enabledFeatures.has(flag) ? screens[route] : undefined;
    if (screen) return screen;
  }
  // Reached when no enabled flag moves the route. The shared screens need no flag.
  return shared[route];
}

type Params = Record<string, unknown>;

/**
 * Renames topicId to id, and leaves id out when there is no topicId so that one given by the
 * caller is not overwritten. isCareManager may be a boolean or the text 'true', which String()
 * makes equal. For an article, { topicId: '7', isCareManager: 'true' } adds { id: '7', healthwise:
 * true, type: 'article' }.
 */
const contentOf =
  (type: string) =>
  ({ author, isCareManager, topicId }: Params): Params => ({
    ...(topicId !== undefined && { id: topicId }),
    healthwise: String(isCareManager) === 'true' || Engagement.isHealthwise(author),
    type,
  });

/** What the health dashboard's news screens expect besides the caller's own parameters. */
const addedParams: Partial<Record<string, (params: Params) => Params>> = {
  [Route.HEALTH_NEWS_DETAIL_ARTICLE]: contentOf('article'),
  // A recipe gets no healthwise entry, which is why it does not use contentOf.
  [Route.HEALTH_NEWS_DETAIL_RECIPE]: ({ topicId }) => ({
    ...(topicId !== undefined && { id: topicId }),
    type: 'recipe',
  }),
  [Route.HEALTH_NEWS_DETAIL_VIDEO]: contentOf('video'),
  // The category 'Healthwise' has another id in the health dashboard. Without a category nothing
  // is added, and an id from the caller stays.
  [Route.HEALTH_NEWS_TOPIC_LANDING_PAGE]: ({ categoryId }) =>
    categoryId === undefined
      ? {}
      : { id: categoryId === 'Healthwise' ? Engagement.TopicPseudoCategory.CARE_MANAGER : categoryId },
};

/** The routes of which the health dashboard's screen expects other parameters. */
export const routesWithOtherParams = Object.keys(addedParams);

/**
 * Added entries win over the caller's of the same name, and the old names stay beside the new,
 * such as topicId beside id. A listed route gets an object even when called without parameters.
 * For other routes params comes back as it is, undefined included.
 */
export function moveParams(route: string, params: Params | undefined): Params | undefined {
  const added = addedParams[route]?.(params ?? {});
  return added ? { ...params, ...added } : params;
}
