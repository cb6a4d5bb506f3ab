/*
 * Gathers the styles of the community resources screens into one object, built anew from the theme
 * on each call.
 */
import type { Theme } from '@core/host';

import { communityResourcesLandingStyles } from './screens/CommunityResourcesLanding/communityResourcesLandingStyles';
import { findCommunityResourcesStyles } from './screens/FindCommunityResources/findCommunityResourcesStyles';
import { resourceDetailStyles } from './screens/ResourceDetail/resourceDetailStyles';
import { filterResourcesStyles, localResourcesSearchResultStyles } from './screens/SearchResults/searchResultsStyles';

/**
 * The keys are the names that the hooks pass to `useCommunityResourcesContext`, such as
 * `filterResources`, so renaming one means changing its hook too.
 */
export const defaultStyles = (theme: Theme) => ({
  communityResourcesLanding: communityResourcesLandingStyles(theme),
  filterResources: filterResourcesStyles(theme),
  findCommunityResources: findCommunityResourcesStyles(theme),
  localResourcesSearchResult: localResourcesSearchResultStyles(theme),
  resourceDetail: resourceDetailStyles(theme),
});

/**
 * Derived from the function, so a new sheet shows up in the type by itself.
 */
export type CommunityResourcesStyles = ReturnType<typeof defaultStyles>;
