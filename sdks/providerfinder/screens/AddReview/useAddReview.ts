/*
 * Runs the review form for one provider, from the check that the member may review to the sent
 * result. The questions are read for the provider's category once reviewing is allowed, and the
 * answers live in a form under the single field `answers`, keyed by question number. Each render
 * weighs the watched answers against the questions to decide whether sending is possible. A send
 * ends either in `isSent` or in a failure of one of two kinds, which picks both the late notice
 * and the `failure` given to the screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { useAction, useLateNotice } from '@core/hooks';
import { ProviderFinder } from '@core/models';
import { useAsyncResourceWhen } from '@core/sdk';
import { UnsettledWriteError } from '@core/service';

import { useReviewPermissions } from '../../hooks/useReviewPermissions';
import { type ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ReviewAnswers } from '../../services/types';
import type { ReviewQuestion } from '../../services/wire';

const { QuestionType } = ProviderFinder;

export const MAX_COMMENT_LENGTH = 300;

type Answer = NonNullable<ReviewAnswers[string]>;

/** A star rating of 0 and a blank comment say nothing. */
export const isAnswered = (answer: Answer | undefined) =>
  answer !== undefined &&
  (answer.questionType === QuestionType.BOOLEAN_RECOMMENDED || Boolean(String(answer.value || '').trim()));

/**
 * Needs one answered question at least, and an answer to each required one. An empty list gives
 * false, because `some` finds nothing, so sending stays off until there are questions. With an
 * optional comment of two spaces and a required recommendation of `false`, the comment counts as
 * blank but the recommendation as answered, so the result is true.
 */
export const canSend = (questions: ReviewQuestion[], answers: ReviewAnswers) =>
  questions.some(({ questionNumber }) => isAnswered(answers[questionNumber])) &&
  questions.every(({ isRequired, questionNumber }) => !isRequired || isAnswered(answers[questionNumber]));

/** The questions, once the member may answer them. */
function useAddReviewQuestions() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.ADD_REVIEW>>();
  const context = useProviderFinderContext('addReview');
  const { provider } = params;
  const { reviewPermissions } = useReviewPermissions({ allowZelisRatings: true, provider });
  const { categoryCode: providerCategoryCode = '' } = provider;
  // Permissions that are not there yet count as a refusal, and so does a provider without a
  // category code, since the questions are asked for by category.
  const canReview = providerCategoryCode !== '' && reviewPermissions?.canReview === true;
  const [readQuestions] = useAsyncResourceWhen(canReview, context.providerFinderService.getProviderReviewQuestions, {
    providerCategoryCode,
  });
  return {
    ...context,
    canReview,
    mustAcceptTerms: reviewPermissions?.mustAcceptTerms ?? false,
    provider,
    questions: readQuestions() ?? [],
  };
}

/**
 * An unsettled write is told apart from a plain failure so that each gets its own wording.
 */
const outcomeOf = (error: unknown): 'failed' | 'unsettled' =>
  error instanceof UnsettledWriteError ? 'unsettled' : 'failed';

export function useAddReview() {
  const { canReview, mustAcceptTerms, provider, questions, ...context } = useAddReviewQuestions();
  const { content, navigation, providerFinderService, state } = context;
  const tellLate = useLateNotice();
  const { control, formState, setValue } = useForm<{ answers: ReviewAnswers }>({ defaultValues: { answers: {} } });
  const answers = useWatch({ control, name: 'answers' });
  const [hasAcceptedTerms, setHasAcceptedTerms] = useState(false);
  const [isSent, setIsSent] = useState(false);

  const sending = useAction(
    async () => {
      const { message, success } = await providerFinderService.addProviderReview({
        addressIdentifier: provider.address.addressId,
        formData: { answers },
        providerCategoryCode: provider.categoryCode,
        providerIdentifier: provider.id,
      });
      // A refusal comes back as a normal result, so it is thrown here to take the same path as a
      // failed call. Otherwise `isSent` would be set for a review that was not accepted.
      if (!success) throw new Error(message);
      setIsSent(true);
    },
    (error) => tellLate(content.late[outcomeOf(error)]),
  );

  return {
    ...context,
    answers,
    canReview,
    canSend: canSend(questions, answers) && (!mustAcceptTerms || hasAcceptedTerms) && !state.memberContext.emulation,
    hasAcceptedTerms,
    failure: sending.error === undefined ? undefined : outcomeOf(sending.error),
    isUnsent: formState.isDirty && !isSent && !sending.loading,
    isSending: sending.loading,
    isSent,
    mustAcceptTerms,
    onDonePress: () => navigation.goBack(),
    onSendPress: () => void sending.run(),
    onTermsPress: () => navigation.navigate(Screen.RATINGS_TERMS_OF_USE),
    providerName: provider.providerName,
    questions,
    setHasAcceptedTerms,
    // The whole `answers` object is replaced by a copy with one entry changed, which keeps the
    // answers to the other questions. `shouldDirty` matters because `isUnsent` is derived from the
    // form's dirty flag.
    updateAnswer: ({ questionNumber, questionType }: ReviewQuestion, value: Answer['value']) =>
      setValue(
        'answers',
        { ...answers, [questionNumber]: { questionType, value } },
        { shouldDirty: true, shouldValidate: true },
      ),
  };
}
