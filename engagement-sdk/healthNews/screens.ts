/*
 * Ties the routes of the health news to their screens, for the list that the navigation of the SDK
 * reads. The screens are imported at the top, so `getComponent` puts off only the lookup, not the
 * loading of the module.
 */
import { getStringProp } from '@core/utils';

import { EngagementRoutes as Route } from '../contract';
import type { ScreenList } from '../core/types';
import { HealthNewsArticle } from './details/HealthNewsArticle';
import { HealthNewsRecipe } from './details/HealthNewsRecipe';
import { HealthNewsVideo } from './details/HealthNewsVideo';
import { HealthNewsFeedScreen } from './feed/HealthNewsFeedScreen';
import { HealthNewsSearch } from './search/HealthNewsSearch';
import { HealthNewsSearchResultsScreen } from './search/HealthNewsSearchResultsScreen';
import { TopicLandingPage } from './topic/TopicLandingPage';

export const healthNewsScreens: ScreenList = {
  [Route.HEALTH_NEWS]: { getComponent: () => HealthNewsFeedScreen },
  [Route.HEALTH_NEWS_DETAIL_ARTICLE]: { getComponent: () => HealthNewsArticle },
  [Route.HEALTH_NEWS_DETAIL_RECIPE]: { getComponent: () => HealthNewsRecipe },
  [Route.HEALTH_NEWS_DETAIL_VIDEO]: { getComponent: () => HealthNewsVideo },
  [Route.HEALTH_NEWS_SEARCH]: { getComponent: () => HealthNewsSearch },
  [Route.HEALTH_NEWS_SEARCH_RESULTS]: { about: ['query'], getComponent: () => HealthNewsSearchResultsScreen },
  [Route.HEALTH_NEWS_TOPIC_LANDING_PAGE]: {
    // This screen serves many topics, so its title comes from the `categoryName` that the caller
    // sends along, as the cells of the search page do.
    getComponent: () => TopicLandingPage,
    getHeader: (params) => ({ title: getStringProp(params, 'categoryName') }),
  },
};
