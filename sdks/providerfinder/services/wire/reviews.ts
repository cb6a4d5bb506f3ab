/*
 * Describes ratings, reviews and the answers to sending them, with `ProviderKey` as the shared
 * pair of identifiers. A `ReviewAnswer` corresponds to a `ReviewQuestion` through `questionNumber`
 * and `questionType`.
 */
import type { ProviderFinder } from '@core/models';

/** What names a provider in the operations on ratings and reviews. */
export interface ProviderKey {
  addressIdentifier: string;
  providerIdentifier: string;
}

export interface ProviderRating extends ProviderKey {
  source?: string;
  starRating?: number;
  totalReviews?: number;
}

export interface ReviewAnswer {
  questionNumber: number;
  questionType: ProviderFinder.QuestionType;
  /**
   * `false` and `0` are permitted values, so compare with `undefined` to find a missing answer.
   */
  value?: boolean | number | string;
}

export interface WireReview {
  answers: ReviewAnswer[];
  reviewId: string;
  /** ISO timestamp. */
  reviewTimestamp?: string;
}

export interface WireProviderReviews extends ProviderKey {
  overallRating?: number;
  reviews?: WireReview[];
  totalReviews?: number;
}

export interface ReviewQuestion {
  isRequired: boolean;
  questionNumber: number;
  questionText: string;
  questionType: ProviderFinder.QuestionType;
}

export interface ReviewPermissions {
  canReview: boolean;
  mustAcceptTerms: boolean;
}

export interface AddReviewResponse {
  resultCode: string;
  resultMsg?: string;
  reviewId?: string;
}

export interface RateProviderSSO {
  additionalParams: { RelayState: string };
  samlAssertion: string;
  vendorUrl: string;
}

export interface ReportIncorrectProviderResponse {
  /**
   * The text "false" is truthy, so a plain truth test can't tell the two forms apart.
   */
  status?: boolean | string;
}
