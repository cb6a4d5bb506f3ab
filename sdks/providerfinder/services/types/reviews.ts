import type { ProviderFinder } from '@core/models';

import type { ProviderKey, ReviewAnswer, WireProviderReviews, WireReview } from '../wire';

export interface CategorizedProviderKey extends ProviderKey {
  providerCategoryCode?: string;
}

export interface ProviderRatingRequest {
  brand?: string;
  prefix?: string;
  providers: CategorizedProviderKey[];
}

export interface Review extends Omit<WireReview, 'reviewTimestamp'> {
  answers: ReviewAnswer[];
  /** In milliseconds since 1970. */
  reviewTimestamp?: number;
}

export interface ProviderReviews extends Omit<WireProviderReviews, 'reviews'> {
  reviews: Review[];
}

export interface ReviewQuestionsRequest {
  providerCategoryCode: string;
}

/** By question number. */
export type ReviewAnswers = Record<
  string,
  { questionType: ProviderFinder.QuestionType; value?: boolean | number | string } | undefined
>;

export interface AddReviewRequest extends CategorizedProviderKey {
  formData: { answers: ReviewAnswers };
}

export interface AddReviewResult {
  message?: string;
  reviewId?: string;
  success: boolean;
}

export interface RateProviderRequest {
  /** The `pdtStrKey` of the provider's rating, or the empty text. */
  fivePartKey: string;
}
