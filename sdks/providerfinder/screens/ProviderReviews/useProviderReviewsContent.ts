/*
 * Gathers what the list of reviews displays: sorted reviews, their questions and the overall
 * figures. The provider comes from the route parameters, which also supply the rating and total
 * when the loaded result has none.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { ProviderFinder } from '@core/models';
import { readOr, useAsyncResource, useAsyncResourceWhen } from '@core/sdk';

import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Review } from '../../services/types';

const { SortOption } = ProviderFinder;

/**
 * Sorts a copy, because Array.sort would reorder the loaded result in place.
 */
export function sortReviews(reviews: Review[], sortOption: ProviderFinder.SortOption): Review[] {
  // A review without a timestamp counts as 0, the oldest: timestamps 5, none and 9 come out as 9,
  // 5, none.
  const newestFirst = (a: Review, b: Review) => (b.reviewTimestamp ?? 0) - (a.reviewTimestamp ?? 0);
  // Any option other than NEWEST gives oldest first, by swapping the arguments.
  return [...reviews].sort(sortOption === SortOption.NEWEST ? newestFirst : (a, b) => newestFirst(b, a));
}

export function useProviderReviewsContent() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.PROVIDER_REVIEWS_LIST>>();
  const context = useProviderFinderContext('providerReviews');
  const { getProviderReviewQuestions, getProviderReviews } = context.providerFinderService;
  const {
    addressIdentifier = '',
    brand,
    prefix,
    providerCategoryCode = '',
    providerIdentifier,
    reviewRatings,
  } = params;
  const [sortOption, setSortOption] = useState(SortOption.NEWEST);
  const [readReviews] = useAsyncResource(getProviderReviews, {
    brand,
    prefix,
    providers: [{ addressIdentifier, providerCategoryCode, providerIdentifier }],
  });
  // Questions belong to a category, so without a code the request is held back and the list stays
  // empty.
  const [readQuestions] = useAsyncResourceWhen(providerCategoryCode !== '', getProviderReviewQuestions, {
    providerCategoryCode,
  });
  // One provider is asked for, hence one entry is taken; an empty answer leaves it undefined and
  // the fallbacks below apply.
  const [found] = readReviews();

  return {
    ...context,
    overallRating: found?.overallRating ?? Number(reviewRatings?.starRating ?? 0),
    /** An answer names its question by number only. */
    questions: readOr(readQuestions, undefined) ?? [],
    reviews: sortReviews(found?.reviews ?? [], sortOption),
    setSortOption,
    sortLabel: context.content.sortOptions[sortOption],
    sortOption,
    totalReviews: found?.totalReviews ?? reviewRatings?.totalReviews ?? 0,
  };
}
