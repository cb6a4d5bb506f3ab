/*
 * Gathers the styles for a provider's details, costs, information, overview and reviews into one
 * object for a theme.
 */
import type { Theme } from '@core/host';

import { mapDrawerStyles } from '../components/MapDrawer/mapDrawerStyles';
import { providerCostsStyles } from '../components/ProviderCosts/providerCostsStyles';
import { providerDetailsStyles } from '../components/ProviderDetails/providerDetailsStyles';
import { providerOverviewStyles } from '../components/ProviderOverview/providerOverviewStyles';
import { providerInformationStyles } from '../screens/ProviderInformation/providerInformationStyles';
import { providerReviewsStyles } from '../screens/ProviderReviews/providerReviewsStyles';

/**
 * The spread sources add their own top-level keys, whereas the map drawer's styles stay together
 * under `mapDrawer`, which would replace a spread key of that name.
 */
export const detailsStyles = (theme: Theme) => ({
  ...providerCostsStyles(theme),
  ...providerDetailsStyles(theme),
  ...providerInformationStyles(theme),
  ...providerOverviewStyles(theme),
  ...providerReviewsStyles(theme),
  mapDrawer: mapDrawerStyles(theme),
});
