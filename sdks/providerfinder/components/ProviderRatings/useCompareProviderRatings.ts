/*
 * Prepares the rating of one compared provider for display. It takes the rating from
 * `useProviderRatings`, formats it for eye and ear, and decides whether the rating and the review
 * link appear.
 */
import { useMemo } from 'react';

import { formatLabel } from '@core/format';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Provider } from '../../services/types';
import type { ReviewRating } from '../../services/wire';
import { compareProviderRatingsStyles } from './compareProviderRatingsStyles';
import { type ProviderRatingsOptions, useProviderRatings } from './useProviderRatings';
import { useSpokenRating } from './useSpokenRating';

/**
 * A press to read the ratings leaves `rateProvider` out, and a press to add one sets it to true.
 */
export interface RatingPress {
  rateProvider?: boolean;
  reviewRatings?: ReviewRating;
}

export interface CompareProviderRatingsProps extends ProviderRatingsOptions {
  content: { addReview: string; ratingsText: string };
  /** Of the column. */
  dataIndex: number;
  /** Absent where there is nowhere to read them. */
  onRatingPress?: (press: RatingPress) => void;
  onReviewPress?: (press: RatingPress) => void;
  provider: ProviderRatingsOptions['provider'] & Pick<Provider, 'providerName'>;
  showReview: boolean;
}

export function useCompareProviderRatings({
  allowZelisRatings,
  brand,
  content,
  prefix,
  provider,
  showReview,
}: CompareProviderRatingsProps) {
  const { getIcon, getIconNode, testId, theme } = useProviderFinderContext('compareProviderInfo');
  const { providerRatings } = useProviderRatings({ allowZelisRatings, brand, prefix, provider });
  const { starRating, totalReviews = 0 } = providerRatings ?? {};
  // Without a star rating this is the text "NaN", which `showRatings` keeps off the screen by
  // testing `starRating` itself. A rating of "4" gives "4.0".
  const stars = Number(starRating).toFixed(1);

  // Adding a review is offered only once there is a rating record, even one with no reviews,
  // whereas showing the rating takes at least one review.
  return {
    getIcon,
    getIconNode,
    providerRatings,
    ratingsLabel: formatLabel(content.ratingsText, { ratingsCount: totalReviews }),
    showAddReview: (showReview || allowZelisRatings) && providerRatings !== undefined,
    showRatings: Boolean(starRating) && totalReviews > 0,
    spokenRating: useSpokenRating(stars, totalReviews),
    stars,
    styles: useMemo(() => compareProviderRatingsStyles(theme), [theme]),
    testId,
  };
}
