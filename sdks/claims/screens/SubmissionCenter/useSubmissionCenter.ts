/*
 * Runs the submission center: it offers the cards, starts what a pressed card stands for, and
 * takes up a kind of claim that came with the route. Each of these ways clears the previous
 * submission before it begins. The questionnaire is loaded with the screen and feeds the
 * shortcuts, the questions to ask and the next step of a claim chosen elsewhere. Questions travel
 * to their screen through the state, and only a narrowed first set goes by the route.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { formatLabel } from '@core/format';
import { useAction } from '@core/hooks';
import { readOr, useAsyncResource } from '@core/sdk';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS, ClaimsFeatures, type ClaimsParamList, type Questionnaire, Screen } from '../../contract';
import { useClaimKind } from '../../hooks/useClaimKind';
import { useFreshSubmission } from '../../hooks/useFreshSubmission';
import { useLoadClaimDraft } from '../../hooks/useLoadClaimDraft';
import type { ChosenKind } from '../../navigation/routes';
import { newSubmission } from '../../state';
import { type CenterCard, draftCard, shortcutCards, submitCard, submittedCard } from './cards';
import { findNextStep } from './chosenKind';

/**
 * Stands in while there is no questionnaire to read. No shortcuts are offered then, and the submit
 * card loads the questions itself.
 */
const NO_QUESTIONS: Questionnaire = { questions: [] };

export function useSubmissionCenter() {
  const { claimsService, content, features, metrics, navigation, navigationHandler, setState } = useClaimsContext();

  const claimKind = useClaimKind();
  const isFresh = useFreshSubmission();
  const { onDraftRetry, openDraft } = useLoadClaimDraft();

  const [readQuestions] = useAsyncResource(claimsService.getClaimSubmissionQuestionnaire);
  const { questions } = readOr(readQuestions, NO_QUESTIONS);

  // The state is set before navigating because the question screen looks there for its questions
  // and throws when it finds none. With initialQuestions, index 0 means the first of those.
  function ask(questionnaire: Questionnaire, initialQuestions?: Questionnaire) {
    setState({ memberSubmittedClaimsQuestionAnswers: questionnaire });
    navigation.navigate(Screen.MEMBER_SUBMITTED_CLAIMS_QUESTION_ANSWERS, { currentQuestionIndex: 0, initialQuestions });
  }

  // Asks again when the questions did not arrive with the screen.
  const start = useAction(async () => {
    const questionnaire = questions.length > 0 ? { questions } : await claimsService.getClaimSubmissionQuestionnaire();
    // An empty questionnaire is treated like a failed request, so the member sees the same error.
    if (questionnaire.questions.length === 0) throw new Error('There are no questions');
    // The member may have left during the request and must not be pulled to another screen.
    if (navigation.isFocused()) ask(questionnaire);
  });

  function onCardPress({ adobeTag, id, submissionType, url }: CenterCard) {
    metrics.trackAction(formatLabel(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS.CLAIMS_SUBMISSION_CENTER_CARD, { adobeTag }));
    setState(newSubmission());
    // A card without a type matches the questions without one, which does no harm: the result is
    // used only after the type has been checked.
    const ownQuestions = questions.filter((question) => question.submissionType === submissionType);

    if (id === submitCard.id) void start.run();
    else if (id === draftCard.id) openDraft?.();
    else if (url) navigationHandler.linkTo({ action: url });
    else if (submissionType && ownQuestions.length > 0) ask({ questions }, { questions: ownQuestions });
    else if (submissionType) navigation.navigate(Screen.MEMBER_SUBMITTED_CLAIMS_VENDOR_REDIRECTION, { submissionType });
  }

  // Who has told elsewhere what the claim is for is not asked again.
  const { params } = useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_CLAIM_SUBMISSION_LANDING>>();
  // As an effect event it sees the questions of the latest render without making them a
  // dependency, so only isFresh and params set it off.
  const goOn = useEffectEvent(({ isAnswered, submissionType }: Partial<ChosenKind>) => {
    const next = submissionType && findNextStep(questions, { isAnswered, submissionType });
    if (!next) return;
    setState(newSubmission());
    // Going back leads to the center itself.
    navigation.setParams({ isAnswered: undefined, submissionType: undefined });
    if ('ask' in next) ask({ questions }, { questions: next.ask });
    else claimKind.begin(next.begin, next.answer);
  });
  // Clearing the params in goOn changes them and runs this once more. That run ends early, as no
  // submission type is left.
  useEffect(() => {
    if (isFresh) goOn(params ?? {});
  }, [isFresh, params]);

  // Sub-options count as well, so a shortcut appears even if its type is found only on the second
  // level.
  const answers = questions.flatMap(({ options }) =>
    options.flatMap((option) => [option, ...(option.subOptions ?? [])]),
  );
  const texts = content.onlineMemberSubmittedClaimsCenter;
  const { supplementalPatientDetailsApiError } = content.onlineMemberSubmittedClaimsQuestionAnswers;

  // An error from beginning a claim goes before one from loading the questions, and each brings
  // its own dismiss handler. The draft card is offered only while there is a draft to open.
  return {
    cards: [
      ...(openDraft ? [draftCard] : []),
      submitCard,
      ...(features.isEnabled(ClaimsFeatures.VIEW_ONLINE_CLAIMS) ? [submittedCard] : []),
    ],
    content: texts,
    error:
      claimKind.error === undefined
        ? start.error !== undefined && { ...texts.questionnaireApiError, onDismiss: start.dismissError }
        : { ...supplementalPatientDetailsApiError, onDismiss: claimKind.dismissError },
    onCardPress,
    onDraftRetry,
    shortcuts: shortcutCards.filter((card) =>
      answers.some(({ submissionType }) => submissionType === card.submissionType),
    ),
  };
}
