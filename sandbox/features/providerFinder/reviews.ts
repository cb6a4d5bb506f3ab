/*
 * Derives reviews of a provider from its directory number, puts the ones members have sent in
 * front of them, and answers rating and review requests from the joined list. No derived review is
 * stored: the same number gives the same stars, comments and count again, while sent reviews are
 * kept in one map by provider id. Star averages are worked out afresh from the joined list, so a
 * new review shows in the next rating. Question numbers tie the pieces together, since they decide
 * how a sent answer is read.
 */
import type { Hono } from 'hono';
import { html } from 'hono/html';
import { z } from 'zod';

import { ProviderFinder } from '@core/models';
import type {
  AddReviewResponse,
  ProviderRating,
  RateProviderSSO,
  ReviewPermissions,
  ReviewQuestion,
  ReviewRating,
  WireProviderReviews,
  WireReview,
} from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { timeFromNow } from '../../clock';
import { remember } from '../../state';
import { page } from '../../web/page';
import { directoryFor } from './directory/directory';
import type { DirectoryProvider } from './directory/types';

const { ApiResponseType, QuestionType } = ProviderFinder;

const providerKey = z.object({ addressIdentifier: z.string(), providerIdentifier: z.string() });
/**
 * A remainder, not a count: numbers such as 6, 14 and 22 leave 6 when divided by 8, and those
 * providers start without reviews.
 */
const NOBODY_HAS_RATED = 6;

const COMMENTS = [
  ['Took the time to explain everything.', 'Se tomó el tiempo de explicarlo todo.'],
  ['Friendly staff, short wait.', 'Personal amable y poca espera.'],
  [
    'I had to wait for almost an hour although I had an appointment, but the doctor was careful, answered every question and called me two days later to ask how I was doing. I would go back, just not on a Monday morning when everyone else seems to go.',
    'Tuve que esperar casi una hora aunque tenía cita, pero fue un trato cuidadoso, respondió todas mis preguntas y me llamó dos días después para saber cómo estaba. Volvería, solo que no un lunes por la mañana, cuando parece ir todo el mundo.',
  ],
] as const;

/**
 * Keyed by provider id, newest review first. An id gets an entry only once a review is sent for
 * it.
 */
const writtenReviews = remember(() => new Map<string, WireReview[]>());

/**
 * Number 13 gives 2 + 13 % 4 = 3 reviews, with 4, 5 and 3 stars (3 + 13 % 3, 3 + 14 % 3, 3 + 15 %
 * 3). The answers carry the numbers 1, 3 and 4 from QUESTIONS, so a change of order there must be
 * made here too.
 */
function reviewsOf({ id, number }: DirectoryProvider, say: Call['say']): WireReview[] {
  const count = number % 8 === NOBODY_HAS_RATED ? 0 : 2 + (number % 4);
  const listed = Array.from({ length: count }, (_unused, index): WireReview => {
    const [english, spanish] = COMMENTS[(number + index) % COMMENTS.length] ?? COMMENTS[0];
    return {
      answers: [
        { questionNumber: 1, questionType: QuestionType.STAR_RATING, value: 3 + ((number + index) % 3) },
        { questionNumber: 3, questionType: QuestionType.BOOLEAN_RECOMMENDED, value: (number + index) % 4 !== 0 },
        { questionNumber: 4, questionType: QuestionType.TEXT_COMMENTS, value: say(english, spanish) },
      ],
      reviewId: `${id}-${index}`,
      reviewTimestamp: timeFromNow(-20 - index * 47),
    };
  });
  // Sent reviews go first because they are newer than the derived ones, whose times run backwards
  // from -20. The spread builds a new array, so a caller cannot disturb the stored list.
  return [...(writtenReviews().get(id) ?? []), ...listed];
}

/**
 * Averages star answers, not reviews: a sent review that answers both star questions counts twice.
 * Values of zero or NaN fail the test and are left out, so a skipped question does not pull the
 * average down.
 */
function overallOf(reviews: WireReview[]): number | undefined {
  const stars = reviews.flatMap(({ answers }) =>
    answers.flatMap(({ questionType, value }) =>
      questionType === QuestionType.STAR_RATING && Number(value) > 0 ? Number(value) : [],
    ),
  );
  // Rounds to one decimal: 4, 5 and 5 average 4.667, which becomes 46.67, then 47, then 4.7.
  // Without stars the result is undefined rather than NaN from dividing by zero.
  return stars.length > 0
    ? Math.round((stars.reduce((sum, star) => sum + star, 0) / stars.length) * 10) / 10
    : undefined;
}

/** The stars in lists and on the rating site. */
export function ratingOf(provider: DirectoryProvider, say: Call['say']): ReviewRating {
  const reviews = reviewsOf(provider, say);
  return {
    name: say('Provider Reviews', 'Opiniones sobre el proveedor'),
    pdtStrKey: `K-${provider.id}`,
    starRating: overallOf(reviews)?.toString(),
    totalReviews: reviews.length,
  };
}

/**
 * Providers that the directory lacks are dropped without an error, so the answer can be shorter
 * than the request. Each result therefore carries its key, by which the caller can match it.
 */
function reviewedProviders(call: Call) {
  const { providers } = call.parse(z.object({ providers: z.array(providerKey) }));
  return providers.flatMap((key) => {
    const provider = directoryFor(call.account).get(key.providerIdentifier);
    return provider ? { key, reviews: reviewsOf(provider, call.say) } : [];
  });
}

/**
 * A question's number is its position plus one, both when the questions are sent out and when
 * addReview looks up the type of an answer. Inserting or moving a row changes what existing
 * numbers mean.
 */
const QUESTIONS: [type: ProviderFinder.QuestionType, english: string, spanish: string][] = [
  [QuestionType.STAR_RATING, 'How would you rate your visit overall?', '¿Cómo calificaría su visita en general?'],
  [QuestionType.STAR_RATING, 'How well did the provider listen?', '¿Qué tan bien le escuchó el proveedor?'],
  [QuestionType.BOOLEAN_RECOMMENDED, 'Would you recommend this provider?', '¿Recomendaría a este proveedor?'],
  [QuestionType.TEXT_COMMENTS, 'Is there anything you would like to add?', '¿Quiere añadir algo?'],
];

const reviewBody = providerKey.extend({
  answers: z.array(z.object({ questionNumber: z.number(), valueLocal: z.string() })),
});

/**
 * Turns the text of an answer into the value its type calls for. Only '1' counts as a
 * recommendation, and an empty star answer becomes 0, which overallOf then ignores.
 */
function valueOf(type: ProviderFinder.QuestionType | undefined, text: string) {
  if (type === QuestionType.BOOLEAN_RECOMMENDED) return text === '1';
  return type === QuestionType.STAR_RATING ? Number(text) : text;
}

function addReview(call: Call): AddReviewResponse {
  const { answers, providerIdentifier } = call.parse(reviewBody);
  if (!directoryFor(call.account).has(providerIdentifier)) throw new HttpError(404, 'There is no such provider.');
  // One non-empty answer is enough. A wholly empty review comes back as a normal response with an
  // error code, whereas an unknown provider throws a 404.
  if (!answers.some(({ valueLocal }) => valueLocal !== '')) {
    return {
      resultCode: 'E',
      resultMsg: call.say('A review needs at least one answer.', 'Una reseña necesita al menos una respuesta.'),
    };
  }
  // Read before the new review is stored, as its length numbers the id: the first ends in -own-0,
  // the next in -own-1. The "own" part keeps these ids apart from those of derived reviews.
  const written = writtenReviews().get(providerIdentifier) ?? [];
  const review: WireReview = {
    answers: answers.map(({ questionNumber, valueLocal }) => {
      // A number outside the question list falls back to a comment, so its text is kept as it
      // came.
      const questionType = QUESTIONS[questionNumber - 1]?.[0] ?? QuestionType.TEXT_COMMENTS;
      return { questionNumber, questionType, value: valueOf(questionType, valueLocal) };
    }),
    reviewId: `${providerIdentifier}-own-${written.length}`,
    reviewTimestamp: timeFromNow(0),
  };
  writtenReviews().set(providerIdentifier, [review, ...written]);
  return {
    resultCode: ApiResponseType.SUCCESS,
    resultMsg: call.say('Thank you.', 'Gracias.'),
    reviewId: review.reviewId,
  };
}

/**
 * An unknown provider counts as number 0, which may not be reviewed. Number 7 may be, without
 * terms (7 % 5 = 2, 7 % 2 = 1); number 10 may not.
 */
function permissions(call: Call): ReviewPermissions {
  const { providerIdentifier } = call.parse(providerKey);
  const number = directoryFor(call.account).get(providerIdentifier)?.number ?? 0;
  return { canReview: number % 5 !== 0, mustAcceptTerms: number % 2 === 0 };
}

export const reviewOperations = {
  ADD_CARE_PROVIDER_REVIEW: addReview,
  GET_CARE_PROVIDER_RATING: (call: Call): ProviderRating[] =>
    reviewedProviders(call).map(({ key, reviews }) => ({
      ...key,
      source: 'Members',
      starRating: overallOf(reviews),
      totalReviews: reviews.length,
    })),
  GET_CARE_PROVIDER_REVIEWS: (call: Call): WireProviderReviews[] =>
    reviewedProviders(call).map(({ key, reviews }) => ({
      ...key,
      overallRating: overallOf(reviews),
      reviews,
      totalReviews: reviews.length,
    })),
  GET_CARE_RATE_PROVIDER_SSO: (call: Call): RateProviderSSO => {
    const { fivePartKey } = call.parse(z.object({ fivePartKey: z.string() }));
    return {
      additionalParams: { RelayState: `provider=${fivePartKey}` },
      samlAssertion: Buffer.from(`<Assertion>${call.account.mbrUid}</Assertion>`).toString('base64'),
      vendorUrl: 'https://www.provider-reviews.example/sign-on',
    };
  },
  GET_CARE_REVIEW_PERMISSIONS: permissions,
  GET_CARE_REVIEW_QUESTIONS: ({ say }: Call): ReviewQuestion[] =>
    QUESTIONS.map(([questionType, english, spanish], index) => ({
      isRequired: index === 0,
      questionNumber: index + 1,
      questionText: say(english, spanish),
      questionType,
    })),
  // Nothing is stored. The status only tells whether the correction holds more than white space.
  REPORT_CARE_INCORRECT_PROVIDER: (call: Call) => ({
    status: call.parse(z.object({ correctedInfo: z.string() })).correctedInfo.trim() !== '',
  }),
};

/** The rating site, which is not told in which language the app is. */
export function reviewSite(app: Hono): void {
  // Built once, when the route is registered, which works because each card holds both languages
  // and nothing in it depends on the request.
  const cards = COMMENTS.map(
    ([english, spanish], index) =>
      html`<p class="card">
        ★★★★${index < 2 ? '★' : '☆'}<br />${english} <span class="quiet" lang="es">${spanish}</span>
      </p>`,
  );
  app.get('/web/www.provider-reviews.example/reviews', (c) =>
    c.html(page('What patients say · Opiniones de pacientes', html`${cards}`)),
  );
}
