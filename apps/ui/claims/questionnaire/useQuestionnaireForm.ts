/*
 * Runs a questionnaire from its first step to sending. It normalizes the data, hands the groups to
 * useAnswers for the form, and keeps the current step, the failure and the submitting state.
 * handleNextPress validates one step before moving on, or submits on the last one; wrong answers
 * lead to scrollToFirstError, while a thrown error is logged, kept as the failure and reported
 * with the form's values through onFailure.
 */
import { isAnswerLost } from '@microapps/runtime';
import type { Questionnaire } from '@models/lib/common';
import { useEffect, useMemo, useRef, useState } from 'react';

import { getAnswerField } from '@core/utils';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { useAnswers } from './answers/useAnswers';
import { useCertification } from './answers/useCertification';
import type { Answers } from './answers/visibility';
import { normalizeQuestionnaire } from './model/normalizeQuestionnaire';
import type { NormalizedQuestionnaire, NormalizedStep } from './model/types';

export interface QuestionnaireResult {
  normalizedQuestionnaire: NormalizedQuestionnaire;
  /** The answers to the questions that are shown. */
  values: Answers;
}

/** What could not be sent, as far as anybody can tell. */
export interface UnsentAnswers {
  failure: 'submitFailed' | 'submitUnsettled';
  values: Answers;
}

interface QuestionnaireFormOptions {
  onFailure: (unsent: UnsentAnswers) => void;
  onSubmit: (result: QuestionnaireResult) => Promise<void>;
  questionnaireData: Questionnaire;
  scrollFieldIntoView: (fieldId: string) => void;
  /** To begin with, at the last step. */
  unsent?: UnsentAnswers;
}

export function useQuestionnaireForm({
  onFailure,
  onSubmit,
  questionnaireData,
  scrollFieldIntoView,
  unsent,
}: QuestionnaireFormOptions) {
  const { logger } = useClaimsMicroappContext('questionnaireForm');
  // The groups given to useAnswers are memoized on these steps, so a caller that passes a new
  // questionnaireData object on each render has everything rebuilt.
  const normalizedQuestionnaire = useMemo(() => normalizeQuestionnaire(questionnaireData), [questionnaireData]);
  const { steps } = normalizedQuestionnaire;
  const { conditionalFields, form, readAnswers } = useAnswers(
    useMemo(() => steps.flatMap(({ groups }) => groups), [steps]),
    unsent?.values,
  );
  useCertification(form);
  // Unsent answers reopen the form where it is submitted: with three steps, at index 2.
  const [currentStepIndex, setCurrentStepIndex] = useState(unsent ? steps.length - 1 : 0);
  const [submitting, setSubmitting] = useState(false);
  const [failure, setFailure] = useState(unsent?.failure);
  // A ref changes at once, while the submitting state changes only with the next render. A second
  // press in between would still see the old state.
  const isSubmitting = useRef(false);

  /** A wrong answer on a step that is not on the screen yet. */
  const awaitedError = useRef<string>(undefined);
  // An effect runs after the new step has rendered, when its fields are there to scroll to.
  useEffect(() => {
    if (awaitedError.current) scrollFieldIntoView(awaitedError.current);
    awaitedError.current = undefined;
  }, [currentStepIndex, scrollFieldIntoView]);

  const currentStep = steps[currentStepIndex];
  // Stands below the hooks, so that they run in the same order on each render.
  if (!currentStep) throw new Error('The questionnaire has no questions.');
  const lastStep = currentStepIndex === steps.length - 1;

  // fieldIds is in screen order, so the first match is the topmost wrong answer of the step.
  const findFirstError = ({ fieldIds }: NormalizedStep) =>
    fieldIds.find((id) => form.getFieldState(getAnswerField(id)).error);

  function scrollToFirstError(): void {
    const index = steps.findIndex(findFirstError);
    const fieldId = steps[index] && findFirstError(steps[index]);
    if (!fieldId) return;
    if (index === currentStepIndex) scrollFieldIntoView(fieldId);
    awaitedError.current = fieldId;
    setCurrentStepIndex(index);
  }

  // Validates all steps again, not just the last. A failed check is no exception: it leads to the
  // wrong answer and leaves the failure unset. Whatever is thrown in the try block, by onSubmit or
  // before it, counts as a failed submission.
  async function submit(): Promise<void> {
    if (isSubmitting.current) return;
    isSubmitting.current = true;
    setSubmitting(true);
    setFailure(undefined);
    try {
      // An answer may have brought back a question of an earlier step.
      if (await form.trigger()) await onSubmit({ normalizedQuestionnaire, values: readAnswers() });
      else scrollToFirstError();
    } catch (error) {
      logger.error('The questionnaire was not sent', { error });
      const outcome = isAnswerLost(error) ? 'submitUnsettled' : 'submitFailed';
      setFailure(outcome);
      onFailure({ failure: outcome, values: form.getValues() });
    } finally {
      // Runs on each outcome, so that the member can submit again after an error.
      isSubmitting.current = false;
      setSubmitting(false);
    }
  }

  // A step before the last is checked by its own fieldIds only, so questions further on cannot
  // hold it up.
  async function handleNextPress(): Promise<void> {
    if (lastStep) await submit();
    else if (await form.trigger(currentStep?.fieldIds.map(getAnswerField))) setCurrentStepIndex(currentStepIndex + 1);
    else scrollToFirstError();
  }

  // Step states follow from position alone: at index 1 of three steps they are completed, current
  // and pending.
  return {
    conditionalFields,
    currentStep,
    currentStepIndex,
    firstStep: currentStepIndex === 0,
    form,
    handleNextPress,
    // Going back runs no validation, so a step can be left this way with wrong answers in it.
    handlePreviousPress() {
      setFailure(undefined);
      setCurrentStepIndex(currentStepIndex - 1);
    },
    failure,
    /** What is on its way is not lost by leaving. */
    hasAnswersToLose: (form.formState.isDirty || unsent !== undefined) && !submitting,
    hasMultipleSteps: steps.length > 1,
    lastStep,
    stepStates: steps.map(({ id, order, title }, index) => ({
      order,
      status:
        index === currentStepIndex
          ? ('current' as const)
          : index < currentStepIndex
            ? ('completed' as const)
            : ('pending' as const),
      stepId: id,
      title,
    })),
    submitting,
  };
}
