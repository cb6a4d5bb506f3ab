/*
 * Joins the finder's groups of screens into one table and makes a navigation stack of it that
 * reads the finder's context. If two groups held the same key, the one spread later would win.
 */
import { createFeatureStack } from '@core/navigation';

import { bookingScreens } from './navigation/bookingScreens';
import { careTeamScreens } from './navigation/careTeamScreens';
import { detailsScreens } from './navigation/detailsScreens';
import { landingScreens } from './navigation/landingScreens';
import { resultsScreens } from './navigation/resultsScreens';
import type { ProviderFinderParamList } from './navigation/routes';
import { searchScreens } from './navigation/searchScreens';
import { type ProviderFinderContextValue, useProviderFinderContextOnly } from './ProviderFinderContext';

// The stack starts at its first screen, the landing.
const screens = {
  ...landingScreens,
  ...searchScreens,
  ...resultsScreens,
  ...detailsScreens,
  ...bookingScreens,
  ...careTeamScreens,
};

/**
 * `Pick` limits the route parameters to the screens in the table, so the type promises no route
 * without a screen.
 */
export const ProviderFinderNavigator = createFeatureStack<
  ProviderFinderContextValue,
  Pick<ProviderFinderParamList, keyof typeof screens>
>(useProviderFinderContextOnly, screens);
