/*
 * Checks the member's answers to their security questions and passes the proven username on to the
 * recovery. Answers are validated locally, paired with their questions and sent together. An error
 * is first told apart from a lost connection, then reduced by `failureOf` to a kind that picks the
 * message and decides whether the member may try again.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { z } from 'zod';

import { isConnectionError } from '@core/errors';
import { FormStep, useStepForm } from '@core/forms';
import { useAnalyticsOnFocus } from '@core/hooks';
import { usePageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { HelpDeskText } from '../../components/HelpDeskText';
import { SecurityQuestionsErrorAttempt } from '../../constants';
import { useRecovery } from '../../hooks/useRecovery';
import { ACCOUNT_RECOVERY_TAGS } from '../../tags';
import {
  ValidateSecurityQuestionsAccountDisabledError,
  ValidateSecurityQuestionsAnswerNotMatchedError,
  ValidateSecurityQuestionsBadRequestError,
  ValidateSecurityQuestionsInvalidEligibilityError,
  ValidateSecurityQuestionsMarketUnsupportedError,
} from '../../utils/errors/securityQuestions';

/**
 * Lives outside the hook, so each render passes the same step object to `useStepForm`.
 */
const answersStep = new FormStep<{ answers: string[] }>();

/**
 * These names are also the keys of `labels.errors`, so a new kind needs a text there.
 */
type Failure = 'lastTry' | 'locked' | 'mismatch' | 'other' | 'unavailable';

const ATTEMPTS: Record<SecurityQuestionsErrorAttempt, Failure> = {
  [SecurityQuestionsErrorAttempt.INITIAL_ERROR_ATTEMPT]: 'mismatch',
  [SecurityQuestionsErrorAttempt.SECOND_ERROR_ATTEMPT]: 'lastTry',
  [SecurityQuestionsErrorAttempt.FINAL_ERROR_ATTEMPT]: 'locked',
  [SecurityQuestionsErrorAttempt.API_ERROR]: 'other',
};

/**
 * A bad request carries its own attempt, which `ATTEMPTS` translates; the other classes map
 * directly. An error of no known class becomes `other`, so there is always a message.
 */
function failureOf(error: unknown): Failure {
  if (error instanceof ValidateSecurityQuestionsBadRequestError) return ATTEMPTS[error.errorAttempt];
  if (error instanceof ValidateSecurityQuestionsAnswerNotMatchedError) return 'mismatch';
  if (error instanceof ValidateSecurityQuestionsAccountDisabledError) return 'locked';
  const isUnavailable =
    error instanceof ValidateSecurityQuestionsInvalidEligibilityError ||
    error instanceof ValidateSecurityQuestionsMarketUnsupportedError;
  return isUnavailable ? 'unavailable' : 'other';
}

export function useSecurityQuestions() {
  const { accountRecoveryService, content, metrics } = useAuthContextOnly();
  const { addError, clearAlerts } = usePageAlert();
  const { answersForm, memberInfo, onIdentityProven } = useRecovery();
  const [isBlocked, setIsBlocked] = useState(false);
  useAnalyticsOnFocus({ tag: ACCOUNT_RECOVERY_TAGS.STATES.SECURITY_QUESTIONS });

  const { securityQuestions: questions = [], webGuid } = memberInfo;
  const labels = content.accountRecovery.securityQuestions;
  // Starts with one empty answer per question, so three questions give three empty strings. The
  // pattern wants at least one character that is not white space: two spaces fail, while " a"
  // passes.
  const { control, formState, handleSubmit } = useStepForm(answersStep, answersForm, {
    defaultValues: { answers: questions.map(() => '') },
    resolver: zodResolver(z.object({ answers: z.array(z.string().regex(/\S/, labels.answerRequired)) })),
  });

  async function submit({ answers }: { answers: string[] }) {
    clearAlerts();
    metrics.trackAction(ACCOUNT_RECOVERY_TAGS.ACTIONS.SECURITY_QUESTIONS_CONTINUE_BUTTON);
    try {
      // Copies each question with the answer at its index, leaving the objects in `memberInfo`
      // unchanged.
      const securityQuestions = questions.map((question, index) => ({ ...question, answer: answers[index] }));
      const { username } = await accountRecoveryService.validateSecurityQuestions({ securityQuestions, webGuid });
      return onIdentityProven(username);
    } catch (error) {
      // Returns before the failure is classified, so a lost connection does not change whether the
      // button is blocked.
      if (isConnectionError(error)) return addError(content.oktaLoginInterstitial.failures.connection);
      const failure = failureOf(error);
      // `locked` and `unavailable` disable the button, as another try cannot help; `mismatch`,
      // `lastTry` and `other` leave it usable.
      setIsBlocked(failure === 'locked' || failure === 'unavailable');
      return addError({
        title: labels.errorTitle,
        body: <HelpDeskText number={content.helpDeskNumber} text={labels.errors[failure]} />,
      });
    }
  }

  return {
    control,
    isBlocked,
    isSubmitting: formState.isSubmitting,
    labels,
    onContinuePress: () => void handleSubmit(submit)(),
    questions,
  };
}
