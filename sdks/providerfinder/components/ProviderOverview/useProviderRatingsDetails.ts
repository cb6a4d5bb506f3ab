/*
 * Decides where the ratings of a provider come from, what the overview may show of them and which
 * screen a press opens. `allowZelisRatings`, settled by the provider's category, drives all three:
 * it is passed to the permission and rating hooks, switches off the flags in `showInfo` and
 * selects the target screens. Coming back to the screen refreshes the review permissions.
 */
import { useRefocusEffect } from '@core/hooks';

import { ProviderInformationType } from '../../constants';
import { useAllowZelisRatings } from '../../hooks/useAllowZelisRatings';
import { useMemberContract } from '../../hooks/useMemberContract';
import { useReviewPermissions } from '../../hooks/useReviewPermissions';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderDetails } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { isIndividual } from '../../utils/providerKinds';
import { useProviderRatings } from '../ProviderRatings/useProviderRatings';

interface RatingPress {
  /** The member wants to rate the provider, not to read what others say. */
  rateProvider: boolean;
}

export function useProviderRatingsDetails({ providerDetails }: { providerDetails: ProviderDetails }) {
  const context = useProviderFinderContext('providerRatingsDetails');
  const { metrics, navigation, state } = context;
  const { address, categoryCode, id } = providerDetails;
  const [prefix] = useMemberContract().alphaPrefix;
  const brand = state.memberContext.brand?.primaryBrand;
  const allowZelisRatings = useAllowZelisRatings(categoryCode);
  const { refreshPermissions, reviewPermissions } = useReviewPermissions({
    allowZelisRatings,
    provider: providerDetails,
  });
  // The member may come back from a review.
  useRefocusEffect(refreshPermissions);
  const { providerRatings } = useProviderRatings({ allowZelisRatings, brand, prefix, provider: providerDetails });
  // With no rating at all, the total is 0 and the rest undefined, which turns both
  // `showInfo.ratings` and `showInfo.addReview` off.
  const { pdtStrKey, starRating, totalReviews = 0 } = providerRatings ?? {};

  // Two questions give four targets. Without Zelis ratings both presses open the general
  // information screen, with the type telling rating from reading. With them, rating opens the
  // review form and reading opens the list of reviews. Only the wish to rate is tracked here.
  function openRatings({ rateProvider }: RatingPress) {
    if (rateProvider) metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.PROVIDER_DETAILS_ADD_A_REVIEW);
    if (!allowZelisRatings) {
      const { PROVIDER_REVIEWS, RATE_PROVIDER } = ProviderInformationType;
      navigation.push(Screen.PROVIDER_INFORMATION, {
        informationType: rateProvider ? RATE_PROVIDER : PROVIDER_REVIEWS,
        reviewRatings: providerRatings,
      });
    } else if (rateProvider) navigation.push(Screen.ADD_REVIEW, { provider: providerDetails });
    else {
      navigation.push(Screen.PROVIDER_REVIEWS_LIST, {
        addressIdentifier: address.addressId,
        brand,
        prefix,
        providerCategoryCode: categoryCode,
        providerIdentifier: id,
        reviewRatings: providerRatings,
      });
    }
  }

  // Both handlers are the same function, so the caller's `rateProvider` decides, not the name it
  // calls. Adding a review outside Zelis takes a `pdtStrKey` and a provider that is an individual.
  return {
    ...context,
    allowZelisRatings,
    onRatingPress: openRatings,
    onReviewPress: openRatings,
    reviewPermissions,
    showInfo: {
      addReview: !allowZelisRatings && Boolean(pdtStrKey) && isIndividual(providerDetails),
      isEmulation: Boolean(state.memberContext.emulation),
      ratings: !allowZelisRatings && totalReviews > 0,
    },
    starRating,
    totalReviews,
  };
}
