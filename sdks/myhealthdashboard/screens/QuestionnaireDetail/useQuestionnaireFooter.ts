/*
 * Holds the state and the actions behind the footer: submitting, saving a draft, and leaving.
 * Submitting goes through the form, which validates and sends, and ends on the completion screen.
 * Leaving first saves what is unsaved, and the drawer opens just when that fails. Before each
 * navigation away, the mark for unsaved changes is cleared.
 */
import { useState } from 'react';
import { useFormState } from 'react-hook-form';

import { useAction, useLateNotice } from '@core/hooks';
import { Engagement } from '@core/models';
import { inPlaceOf } from '@core/navigation';

import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { useQuestionnaireContext } from './QuestionnaireContext';
import type { QuestionnaireFooterProps } from './QuestionnaireFooter';
import { useWatchAnsweredQuestions } from './useWatchAnsweredQuestions';

/**
 * The steps that the completion screen is to stand in place of, handed to `inPlaceOf`.
 */
const STEPS = [Screen.QUESTIONNAIRE_LANDING, Screen.QUESTIONNAIRE_DETAIL];

export function useQuestionnaireFooter({ form, memberUid, onInvalid }: QuestionnaireFooterProps) {
  const { content, metrics, navigation, styles } = useMyHealthDashboardContext('questionnaireFooter');
  const { questionnaire } = useQuestionnaireContext();
  const { control, onSaveDraft, unsavedChangesRef } = form;
  const { answeredQuestions } = useWatchAnsweredQuestions({ control });
  const { isSubmitted, isValid } = useFormState({ control });
  const [exitDrawerVisible, setExitDrawerVisible] = useState(false);
  // Set at each press of submit, with or without answers. It takes effect together with a count of
  // 0, so the alert goes with the first answer and returns if the member removes them all.
  const [hasTriedWithoutAnswers, setHasTriedWithoutAnswers] = useState(false);

  // Saves nothing itself. The mark is cleared before the navigation, because the same mark tells
  // `UnsavedChanges` that there is something to lose.
  function leave() {
    unsavedChangesRef.current = false;
    setExitDrawerVisible(false);
    navigation.popTo(Screen.LANDING);
  }

  const tellLate = useLateNotice();
  const submit = useAction(
    async () => {
      // False means that a question is open or faulty. `onInvalid` has been called by then, and
      // the member stays here. A failed send rejects instead, so the lines below are not reached
      // and the mark for unsaved changes stays.
      if (!(await form.submit(onInvalid))) return;
      unsavedChangesRef.current = false;
      const params = { memberUid, questionnaireId: questionnaire.id };
      navigation.dispatch(inPlaceOf(STEPS, { name: Screen.QUESTIONNAIRE_COMPLETE, params }));
    },
    () => tellLate(content.submitErrorLate),
  );
  // If `onSaveDraft` rejects, `leave` is not reached and the drawer opens with the error. From the
  // drawer itself the same action is run again.
  const save = useAction(
    async ({ navigateToMyHealthDashboard }: { navigateToMyHealthDashboard: boolean }) => {
      await onSaveDraft();
      if (navigateToMyHealthDashboard) leave();
    },
    () => setExitDrawerVisible(true),
  );

  // `isSubmitted` becomes true once the form has handled a submission, so the alert about open
  // questions doesn't show before the first attempt. Of two errors, that of the submission is
  // shown.
  return {
    analyticsData: { 'a.questionnaire': Engagement.questionnaireName[questionnaire.id] },
    content,
    exitDrawerVisible,
    hasNoAnswers: hasTriedWithoutAnswers && answeredQuestions === 0,
    isSubmitting: submit.loading,
    metrics,
    onCancelPress: leave,
    onExitPress() {
      // The last answer may be a moment old. Only if it can't be saved is there something to ask.
      if (unsavedChangesRef.current) void save.run({ navigateToMyHealthDashboard: true });
      else leave();
    },
    onSavePress: save.run,
    // With no answers the form isn't submitted at all: no question is marked and nothing scrolls,
    // and the flag brings up the message instead.
    onSubmitPress() {
      setHasTriedWithoutAnswers(true);
      if (answeredQuestions > 0) void submit.run();
    },
    saving: save.loading,
    setExitDrawerVisible,
    showUnansweredQuestionsAlert: isSubmitted && !isValid,
    styles,
    submitError: submit.error ?? save.error,
  };
}
