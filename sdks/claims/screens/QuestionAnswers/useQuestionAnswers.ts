/*
 * Keeps the answers to the questionnaire and decides where each one leads: to a further question,
 * to the start of a claim or to the forms link. A further question is the same screen pushed again
 * with another index. The choices are therefore kept by question id in one record, from which each
 * of these screens picks its own.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { handleLinkNavigation } from '@core/device';
import { formatLabel } from '@core/format';
import { useStepValue } from '@core/forms';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS, type ClaimsParamList, Screen } from '../../contract';
import { useClaimKind } from '../../hooks/useClaimKind';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { steps } from '../../utils/formSteps';

const TAGS = CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS;

/**
 * For an option with sub-options, both ids are needed before "Next" is enabled.
 */
export interface Choice {
  optionId?: string;
  subOptionId?: string;
}

export function useQuestionAnswers() {
  const { content, metrics, navigation, state } = useClaimsContext('onlineMemberSubmittedClaimsQuestionAnswers');
  const { cancelToCenter } = useSubmissionNavigation();
  const claimKind = useClaimKind();
  const { currentQuestionIndex, initialQuestions } =
    useRoute<RouteProp<ClaimsParamList, Screen.MEMBER_SUBMITTED_CLAIMS_QUESTION_ANSWERS>>().params;
  const [choices, setChoices] = useStepValue(steps.choices, state.form, {});

  const { questions } = state.memberSubmittedClaimsQuestionAnswers;
  // Questions that came with the route take precedence, and the index then counts within them, not
  // within the list in the state.
  const question = (initialQuestions?.questions ?? questions)[currentQuestionIndex];
  if (!question) throw new Error('There is no such question');
  const choice = choices[question.id] ?? {};
  const setChoice = (chosen: Choice) => setChoices({ ...choices, [question.id]: chosen });
  const option = question.options.find(({ id }) => id === choice.optionId);
  // With sub-options the answer is the chosen one of them, and undefined until there is one.
  // Without them, or with an empty list, the option itself is the answer.
  const answer = option?.subOptions?.length ? option.subOptions.find(({ id }) => id === choice.subOptionId) : option;

  const track = (selectedOptionTag: string) =>
    metrics.trackAction(
      formatLabel(TAGS.CLAIMS_SUBMISSION_QUESTIONNAIRE_OPTION_SELECT, {
        adobeTag: question.adobeTag,
        selectedOptionTag,
      }),
    );

  function onNextPress() {
    if (!option || !answer) return;
    track('next');
    // An answer leads to the question that has the same id. At index 2 that question is pushed; at
    // 0 the press ends here, tracked only; at -1 no question follows, and the submission type or
    // else the forms link decides.
    const index = questions.findIndex(({ id }) => id === answer.id);
    if (index === 0) return;

    // The route's own questions are not passed on, because this index was found in the list from
    // the state.
    if (index > 0) navigation.push(Screen.MEMBER_SUBMITTED_CLAIMS_QUESTION_ANSWERS, { currentQuestionIndex: index });
    else if (answer.submissionType) claimKind.begin(answer.submissionType, option);
    else handleLinkNavigation(content.formsUrl);
  }

  function cancel() {
    track('cancel');
    cancelToCenter();
  }

  return {
    ...choice,
    error: claimKind.error !== undefined && {
      ...content.supplementalPatientDetailsApiError,
      onDismiss: claimKind.dismissError,
    },
    nextButton: {
      disabled: !answer,
      loading: claimKind.isLoading,
      onPress: onNextPress,
      title: content.next,
    },
    onAnswerSelection(this: void, optionId: string, optionIndex: number) {
      track(question.options[optionIndex]?.adobeTag ?? optionId);
      // Leaving out the sub-option drops one that was chosen under another option.
      setChoice({ optionId });
    },
    // On a later question it would stand where "Next" was, for whoever presses that twice.
    onCancelPress: currentQuestionIndex === 0 ? cancel : undefined,
    onSubOptionSelection: (subOptionId: string) => setChoice({ ...choice, subOptionId }),
    question,
  };
}
