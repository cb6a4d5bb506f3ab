import { DateTime } from 'luxon';

import { CustomError } from '@core/errors';
import { ProviderFinder } from '@core/models';

import type {
  AddReviewRequest,
  AddReviewResult,
  IncorrectProviderReport,
  ProviderReviews,
  ReviewAnswers,
  ReviewQuestionsRequest,
} from '../types';
import type {
  AddReviewResponse,
  ProviderRating,
  ReportIncorrectProviderResponse,
  ReviewAnswer,
  ReviewQuestion,
  WireProviderReviews,
} from '../wire';
import { FinderAdapter } from './FinderAdapter';

const { ApiResponseType, QuestionType } = ProviderFinder;

export class CommercialProviderRatingAdapter extends FinderAdapter {
  transformResponse(body: ProviderRating[]): ProviderRating[] {
    return body.map(({ addressIdentifier, providerIdentifier, source, starRating, totalReviews }) => ({
      addressIdentifier,
      providerIdentifier,
      source,
      starRating,
      totalReviews,
    }));
  }
}

const isGiven = ({ questionType, value }: ReviewAnswer) =>
  questionType !== QuestionType.STAR_RATING || (typeof value === 'number' && value > 0);

export class CommercialProviderReviewAdapter extends FinderAdapter {
  transformResponse(body: WireProviderReviews[]): ProviderReviews[] {
    return body.map(({ addressIdentifier, overallRating, providerIdentifier, reviews = [], totalReviews }) => ({
      addressIdentifier,
      overallRating,
      providerIdentifier,
      reviews: reviews.map((review) => ({
        ...review,
        answers: review.answers.filter(isGiven),
        reviewTimestamp: review.reviewTimestamp ? DateTime.fromISO(review.reviewTimestamp).toMillis() : undefined,
      })),
      totalReviews,
    }));
  }
}

export class CommercialProviderReviewQuestionAdapter extends FinderAdapter {
  transformRequest(request: ReviewQuestionsRequest) {
    return { ...request, locale: this.locale };
  }

  /** An answer that is no list is a failure, which can be retried. */
  transformResponse(questions: ReviewQuestion[]): ReviewQuestion[] {
    return [...questions];
  }
}

function toLocalValue(answer: ReviewAnswers[string]): string {
  if (!answer) return '';
  const { questionType, value } = answer;
  if (questionType === QuestionType.BOOLEAN_RECOMMENDED) return value ? '1' : '0';
  if (questionType === QuestionType.STAR_RATING && value === 0) return '';
  return String(value ?? '').trim();
}

/** Whether a review that is listed can be the one with these answers. */
export const hasAnswers = (review: { answers: ReviewAnswer[] }, answers: ReviewAnswers) =>
  Object.entries(answers).every(([question, answer]) => {
    const listed = review.answers.find(({ questionNumber }) => questionNumber === Number.parseInt(question, 10));
    return toLocalValue(listed) === toLocalValue(answer);
  });

export class CommercialProviderAddReviewAdapter extends FinderAdapter {
  transformRequest({ formData, ...key }: AddReviewRequest) {
    return { ...key, answers: this.transformFormDataToQuestionRequests(formData) };
  }

  transformFormDataToQuestionRequests({ answers }: AddReviewRequest['formData']) {
    return Object.entries(answers).map(([question, answer]) => ({
      questionNumber: Number.parseInt(question, 10),
      valueLocal: toLocalValue(answer),
    }));
  }

  transformResponse({ resultCode, resultMsg, reviewId }: AddReviewResponse): AddReviewResult {
    return { message: resultMsg, reviewId, success: resultCode === ApiResponseType.SUCCESS };
  }
}

export class ReportIncorrectProviderError extends CustomError {
  constructor() {
    super('Failed to report incorrect provider');
  }
}

export class CommercialReportIncorrectProviderAdapter extends FinderAdapter {
  transformRequest(report: IncorrectProviderReport) {
    const { providerInformation: provider } = report;
    return {
      brandCode: report.brandCode,
      correctedInfo: report.correctedInformation,
      emailAddress: report.emailAddress,
      emailList: report.emailList,
      firstNm: report.firstName,
      lastNm: report.lastName,
      phoneNumber: report.phoneNumber,
      providerInfo: provider && {
        addressOne: provider.address.streetAddress1,
        addressTwo: provider.address.backendMalingAddressLine2,
        ...(provider.email && { emailAddress: provider.email }),
        nationalProviderIdentifier: provider.nationalProviderIds,
        providerName: provider.providerName,
      },
    };
  }

  transformResponse({ status }: ReportIncorrectProviderResponse): object {
    if (!status) throw new ReportIncorrectProviderError();
    return {};
  }
}
