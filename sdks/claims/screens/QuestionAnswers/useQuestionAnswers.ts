import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { handleLinkNavigation } from '@core/device';
import { formatLabel } from '@core/format';
import { useAction } from '@core/hooks';
import { AppUrl, Claims } from '@core/models';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS, type ClaimsParamList, type QuestionOption, Screen } from '../../contract';
import { emptySubmission } from '../../state';
import { routeAnswer, SUPPLEMENTAL_TYPES } from './answerRouting';

const Type = Claims.SubmissionType;
const TAGS = CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS;

export function useQuestionAnswers() {
  const { claimsService, content, logger, metrics, navigation, navigationHandler, setState, state } = useClaimsContext(
    'onlineMemberSubmittedClaimsQuestionAnswers',
  );
  const { currentQuestionIndex, initialQuestions } =
    useRoute<RouteProp<ClaimsParamList, Screen.MEMBER_SUBMITTED_CLAIMS_QUESTION_ANSWERS>>().params;
  const [choice, setChoice] = useState<{ optionId?: string; subOptionId?: string }>({});

  const { questions } = state.memberSubmittedClaimsQuestionAnswers;
  const question = (initialQuestions?.questions ?? questions)[currentQuestionIndex];
  if (!question) throw new Error('There is no such question');
  const option = question.options.find(({ id }) => id === choice.optionId);
  const answer = option?.subOptions?.length ? option.subOptions.find(({ id }) => id === choice.subOptionId) : option;

  const track = (selectedOptionTag: string) =>
    metrics.trackAction(
      formatLabel(TAGS.CLAIMS_SUBMISSION_QUESTIONNAIRE_OPTION_SELECT, {
        adobeTag: question.adobeTag,
        selectedOptionTag,
      }),
    );

  const openSupplementalClaim = useAction(
    async (type: Claims.SubmissionType) => {
      const details = await claimsService.getSupplementalClaimPatientDetails(type);
      if (details.patients.length === 0) throw new Error('No patient details found');
      if (!navigation.isFocused()) return;
      setState({ supplementalClaimPatientDetails: details });
      navigation.navigate(Screen.ONLINE_SUPPLEMENTAL_CLAIM_SUBMISSION, { selectedSupplementalClaimType: type });
    },
    (error) => logger.warn('Supplemental patient lookup failed', { error }),
  );

  function handleAnswerSubmission(type: Claims.SubmissionType, chosenOption: QuestionOption) {
    const { routeType, ...kindOfClaim } = routeAnswer(type, chosenOption);
    setState({ ...emptySubmission, ...kindOfClaim });

    if (routeType === Type.SPENDING_ACCOUNT) navigationHandler.linkTo({ action: AppUrl.SPENDING_ACCOUNTS });
    else if (routeType === Type.HEALTH_SCREENING)
      navigation.navigate(Screen.SUPPLEMENTAL_HEALTH_SCREENING_BENEFIT_FORM);
    else if (SUPPLEMENTAL_TYPES.includes(routeType)) void openSupplementalClaim.run(routeType);
    else navigation.navigate(Screen.MEMBER_SUBMITTED_CLAIMS_VENDOR_REDIRECTION, { submissionType: routeType });
  }

  function onNextPress() {
    if (!option || !answer) return;
    track('next');
    const index = questions.findIndex(({ id }) => id === answer.id);
    if (index === 0) return;

    if (index > 0) navigation.push(Screen.MEMBER_SUBMITTED_CLAIMS_QUESTION_ANSWERS, { currentQuestionIndex: index });
    else if (answer.submissionType) handleAnswerSubmission(answer.submissionType, option);
    else handleLinkNavigation(content.formsUrl);
  }

  return {
    ...choice,
    error: openSupplementalClaim.error !== undefined && {
      ...content.supplementalPatientDetailsApiError,
      onDismiss: openSupplementalClaim.dismissError,
    },
    nextButton: {
      disabled: !answer,
      loading: openSupplementalClaim.loading,
      onPress: onNextPress,
      title: content.next,
    },
    onAnswerSelection(this: void, optionId: string, optionIndex: number) {
      track(question.options[optionIndex]?.adobeTag ?? optionId);
      setChoice({ optionId });
    },
    onCancelPress(this: void) {
      track('cancel');
      navigation.popTo(Screen.ONLINE_CLAIM_SUBMISSION_LANDING);
    },
    onSubOptionSelection: (subOptionId: string) => setChoice({ ...choice, subOptionId }),
    question,
  };
}
