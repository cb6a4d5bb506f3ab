/*
 * Reads whether a provider may be reviewed, and lets the caller drop that answer from the cache.
 */
import { resourceCache, useAsyncResourceWhen, useSameRecord } from '@core/sdk';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { ListedProvider } from '../services/types';
import type { ReviewPermissions } from '../services/wire';

interface ReviewPermissionsOptions {
  /** Reviews of such a provider are written in the app. */
  allowZelisRatings: boolean;
  provider: ListedProvider;
}

/** Whether the member may review the provider. */
export function useReviewPermissions({ allowZelisRatings, provider }: ReviewPermissionsOptions): {
  refreshPermissions: () => void;
  reviewPermissions?: ReviewPermissions;
} {
  const { getReviewPermissions } = useProviderFinderContextOnly().providerFinderService;
  const { address, categoryCode, id } = provider;
  // The question needs all three identifiers as well as ratings in the app; if one is empty,
  // nothing is asked.
  const isAsked = allowZelisRatings && Boolean(categoryCode && address.addressId && id);
  const request = useSameRecord({
    addressIdentifier: address.addressId,
    providerCategoryCode: categoryCode,
    providerIdentifier: id,
  });
  const [readPermissions] = useAsyncResourceWhen(isAsked, getReviewPermissions, request);
  return {
    // The read and the deletion use the same `request`, so this drops the answer for this provider
    // and leaves those for others cached.
    refreshPermissions: () => resourceCache(getReviewPermissions).delete(request),
    reviewPermissions: readPermissions(),
  };
}
