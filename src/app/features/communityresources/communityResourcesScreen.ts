/*
 * Registers one community resources screen that leads either to the SDK or to the outside page,
 * depending on a feature flag.
 */
import { AppUrl } from '@core/models';
import { CommunityResourcesFeatures, communityResourcesNavConfig } from '@sdks/communityresources/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { CommunityResourcesWrapper } from './CommunityResourcesWrapper';
import { ExternalCommunityResources } from './ExternalCommunityResources';

/**
 * Both functions below use this test, so the links match the mounted stack.
 */
const isExternal = (flags: ReadonlySet<string>) => flags.has(CommunityResourcesFeatures.COMMUNITY_RESOURCES_EXTERNAL);

export const communityResourcesScreen: FeatureScreen = {
  name: ScreenNames.COMMUNITY_RESOURCES_SDK,
  // The external stack has a single screen, so one url is enough for its links.
  navConfig: (flags) =>
    isExternal(flags)
      ? { screens: { [ScreenNames.COMMUNITY_RESOURCES_SSO]: AppUrl.COMMUNITY_RESOURCES } }
      : communityResourcesNavConfig,
  getComponent: (flags) => (isExternal(flags) ? ExternalCommunityResources : CommunityResourcesWrapper),
};
