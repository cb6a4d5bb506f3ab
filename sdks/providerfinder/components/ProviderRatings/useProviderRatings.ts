/*
 * Finds the one rating to show for a provider, either asked of the vendor or taken from the
 * provider's own data.
 */
import { useRefocusEffect } from '@core/hooks';
import { resourceCache, useAsyncResourceWhen, useSameRecord } from '@core/sdk';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { Provider } from '../../services/types';
import type { ReviewRating } from '../../services/wire';

export interface ProviderRatingsOptions {
  /** The ratings are those of the outside vendor. */
  allowZelisRatings: boolean;
  brand?: string;
  prefix?: string;
  provider: Pick<Provider, 'address' | 'categoryCode' | 'id' | 'reviewRatings'>;
}

/** The rating to show. The vendor's are read again whenever the member comes back, perhaps from a review. */
export function useProviderRatings({ allowZelisRatings, brand, prefix, provider }: ProviderRatingsOptions) {
  const { providerFinderService } = useProviderFinderContextOnly();
  const { getProviderRating, resetProviderReviewsCache } = providerFinderService;
  const { address, categoryCode, id } = provider;
  // The vendor is asked only if category, address and provider are all identified. Otherwise
  // nothing is requested and the provider's own rating is used.
  const asksVendor = allowZelisRatings && Boolean(categoryCode && address.addressId && id);
  // Rebuilt on each render but kept as one object, which serves both as the argument of the read
  // and as the key of the deletion below.
  const request = useSameRecord({
    brand,
    prefix,
    providers: [{ addressIdentifier: address.addressId, providerCategoryCode: categoryCode, providerIdentifier: id }],
  });
  const [readRatings] = useAsyncResourceWhen(asksVendor, getProviderRating, request);

  // Drops the reviews cache and this request's cached rating, leaving the ratings of other
  // requests alone.
  useRefocusEffect(() => {
    if (!asksVendor) return;
    resetProviderReviewsCache();
    resourceCache(getProviderRating).delete(request);
  });

  const [rated] = readRatings() ?? [];
  // The vendor's answer is reshaped to a `ReviewRating`, with the number 4.5 becoming "4.5". If it
  // has no entry, the first of the provider's own ratings steps in, or undefined if there is none.
  const providerRatings: ReviewRating | undefined = rated
    ? { name: '', starRating: rated.starRating?.toString(), totalReviews: rated.totalReviews }
    : provider.reviewRatings?.[0];
  return { providerRatings };
}
