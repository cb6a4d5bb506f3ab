import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

export type { CommunityResourcesService } from './services/CommunityResourcesService';
export {
  type CommunityCategory,
  type CommunityProgram,
  type FilterCategoryGroup,
  type ProgramOffice,
  SortBy,
  WEEKDAYS,
} from './services/types';
export { COMMUNITY_RESOURCES_TAGS } from './tags';

export enum CommunityResourcesFeatures {
  COMMUNITY_RESOURCES = 'COMMUNITYRESOURCES',
  COMMUNITY_RESOURCES_EXTERNAL = 'COMMUNITY_RESOURCES_EXTERNAL',
}

/** The pictures that a brand may supply. Without them the screens are drawn in the brand's colors. */
export enum CommunityResourcesImageAsset {
  COMMUNITY_RESOURCES_BACKGROUND = 'COMMUNITY_RESOURCES_BACKGROUND',
  COMMUNITY_RESOURCES_BACKGROUND_CENTER = 'COMMUNITY_RESOURCES_BACKGROUND_CENTER',
  COMMUNITY_RESOURCES_BACKGROUND_FOOTER = 'COMMUNITY_RESOURCES_BACKGROUND_FOOTER',
  COMMUNITY_RESOURCES_SEARCH_BACKGROUND = 'COMMUNITY_RESOURCES_SEARCH_BACKGROUND',
}

export enum Screen {
  COMMUNITY_RESOURCES_LANDING = 'COMMUNITY_RESOURCES_LANDING',
  FIND_COMMUNITY_RESOURCES = 'FIND_COMMUNITY_RESOURCES',
  RESOURCE_DETAIL = 'RESOURCE_DETAIL',
  SEARCH_RESULTS = 'SEARCH_RESULTS',
}

export type CommunityResourcesParamList = {
  [Screen.COMMUNITY_RESOURCES_LANDING]: undefined;
  [Screen.FIND_COMMUNITY_RESOURCES]: undefined;
  [Screen.RESOURCE_DETAIL]: undefined;
  [Screen.SEARCH_RESULTS]: { categoryName?: string; searchTerm?: string };
};

/** The other screens build on a location that the member has chosen, so no link leads to them. */
export const communityResourcesNavConfig: NavConfig = {
  initialRouteName: Screen.COMMUNITY_RESOURCES_LANDING,
  screens: { [Screen.COMMUNITY_RESOURCES_LANDING]: AppUrl.COMMUNITY_RESOURCES },
};
