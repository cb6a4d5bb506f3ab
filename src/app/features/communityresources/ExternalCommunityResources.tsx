/*
 * Offers the community resources page in the in-app browser as a feature stack of one screen.
 */
import { WebviewURLConfig } from '@core/models';
import { createFeatureStack } from '@core/navigation';

import { InAppBrowserWrapper } from '../../browser';
import { ScreenNames } from '../../navigation/ScreenNames';
import { useHostStackContext } from '../../navigation/useHostStackContext';

/**
 * Defined outside the stack so that its identity stays the same; a component created in
 * getComponent would be mounted anew whenever it changed.
 */
const CommunityResourcesPage = () => <InAppBrowserWrapper uri={WebviewURLConfig.COMMUNITY_RESOURCES} />;

/** The outside search, for members whose line has none of its own. */
export const ExternalCommunityResources = createFeatureStack(useHostStackContext, {
  [ScreenNames.COMMUNITY_RESOURCES_SSO]: {
    getComponent: () => CommunityResourcesPage,
    title: ({ content }) => content.webViewHeaderTitle.communityResources,
  },
});
