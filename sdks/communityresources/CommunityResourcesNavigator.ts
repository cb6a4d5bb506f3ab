/*
 * Declares the stack of community resources screens, each with its component and title. The titles
 * are functions of the context, so they come from the current content instead of being fixed here.
 * The params type ties each screen to the route params it may receive.
 */
import { createFeatureStack } from '@core/navigation';

import { type CommunityResourcesContextValue, useCommunityResourcesContextOnly } from './CommunityResourcesContext';
import { type CommunityResourcesParamList, Screen } from './contract';
import { CommunityResourcesLanding } from './screens/CommunityResourcesLanding/CommunityResourcesLanding';
import { FindCommunityResources } from './screens/FindCommunityResources/FindCommunityResources';
import { ResourceDetail } from './screens/ResourceDetail/ResourceDetail';
import { LocalResourcesSearchResult } from './screens/SearchResults/SearchResults';
import { getSearchLabel } from './utils/categories';

export const CommunityResourcesNavigator = createFeatureStack<
  CommunityResourcesContextValue,
  CommunityResourcesParamList
>(useCommunityResourcesContextOnly, {
  [Screen.COMMUNITY_RESOURCES_LANDING]: {
    getComponent: () => CommunityResourcesLanding,
    title: ({ content }) => content.communityResourcesLanding.title,
  },
  [Screen.FIND_COMMUNITY_RESOURCES]: {
    getComponent: () => FindCommunityResources,
    title: ({ content }) => content.findCommunityResources.title,
  },
  [Screen.SEARCH_RESULTS]: {
    getComponent: () => LocalResourcesSearchResult,
    // The one title that depends on the route: it is made from the category or search term in the
    // params, for example categoryName FOOD, and from the content that holds the category labels.
    title: ({ content }, { params }) => getSearchLabel(params, content.findCommunityResources),
  },
  [Screen.RESOURCE_DETAIL]: {
    getComponent: () => ResourceDetail,
    title: ({ content }) => content.resourceDetail.title,
  },
});
