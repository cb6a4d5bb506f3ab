/*
 * Makes the form of a questionnaire from its saved answers and sends it, as a draft or as
 * completed. Both ways go through one queue in `save`, which remembers what was last submitted and
 * whether it arrived. The values are read when a save gets its turn, and answers to hidden
 * questions are left out. Once a submission has succeeded, saves still waiting in the queue send
 * nothing.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';

import { isSameContent } from '@core/cache/argumentsKey';
import { isAnswerLost } from '@core/errors';
import { Engagement } from '@core/models';

import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import type { Questionnaire, QuestionnaireAnswers } from '../../services/questionnaires/types';
import { getSavedAnswers, getShownItems, withoutHiddenAnswers } from '../../utils/questionnaireAnswers';
import { createResolver, findFaults, type FormValues, toAnswers, toFormValues } from '../../utils/questionnaireForm';
import { flattenQuestionnaireItems } from '../../utils/questionnaireItems';
import { indexItems } from './QuestionnaireContext';
import { useSendAnswers } from './useSendAnswers';

const { COMPLETED, INPROGRESS } = Engagement.QuestionnaireCompletionStatus;

/** A reference for the parts of the form that set it, and a state for what must follow it. */
function useUnsavedChanges() {
  const [hasUnsavedChanges, setHasUnsavedChanges] = useState(false);
  // Made once and kept for the life of the component, so it can be passed around like a ref.
  // Setting `current` changes the variable at once, for code that reads it in the same moment, and
  // the state for the next draw.
  const [unsavedChangesRef] = useState(() => {
    let isUnsaved = false;
    return {
      get current() {
        return isUnsaved;
      },
      set current(next) {
        isUnsaved = next;
        setHasUnsavedChanges(next);
      },
    };
  });
  return { hasUnsavedChanges, unsavedChangesRef };
}

export function useQuestionnaireForm(questionnaire: Questionnaire, memberUid: string) {
  const { content } = useMyHealthDashboardContextOnly();
  const send = useSendAnswers(questionnaire, memberUid);
  const texts = content.questionnaireItem;
  // Items, index and resolver are built together, so that validation and saving judge the same
  // items.
  const { index, items, resolver } = useMemo(() => {
    const flatItems = flattenQuestionnaireItems(questionnaire.item);
    const itemIndex = indexItems(flatItems);
    return { index: itemIndex, items: flatItems, resolver: createResolver(flatItems, itemIndex, texts) };
  }, [questionnaire, texts]);

  // Taken once, at the first draw. A questionnaire that arrives later doesn't overwrite what the
  // member has typed.
  const [defaultValues] = useState(() => toFormValues(getSavedAnswers(questionnaire)));
  // `onTouched` validates a field when the member first leaves it, and after that at each change.
  const { control, getValues, handleSubmit, subscribe } = useForm<FormValues>({
    defaultValues,
    mode: 'onTouched',
    resolver,
  });
  const unsavedChanges = useUnsavedChanges();

  // One save at a time, so that a slow draft cannot overtake the submission.
  const lastSave = useRef<Promise<void>>(Promise.resolve());
  // Set after a successful submission, so that a draft waiting behind it can't open the
  // questionnaire again.
  const isSubmitted = useRef(false);
  // Undefined when nothing was submitted or the submission plainly failed. Otherwise `hasArrived`
  // tells a confirmed submission from one whose answer is outstanding or was lost.
  const lastSubmission = useRef<{ answers: QuestionnaireAnswers; hasArrived: boolean }>(undefined);
  const save = useCallback(
    (status: Engagement.QuestionnaireCompletionStatus) => {
      async function submit(answers: QuestionnaireAnswers) {
        lastSubmission.current = { answers, hasArrived: false };
        try {
          await send(answers, COMPLETED);
        } catch (error) {
          // With a lost answer the server may have taken the submission, so the record stays. Any
          // other error clears it, and drafts are sent as usual again.
          if (!isAnswerLost(error)) lastSubmission.current = undefined;
          // Passed on so that the member sees the error and `isSubmitted` stays false.
          throw error;
        }
        lastSubmission.current = { answers, hasArrived: true };
      }

      // Runs when the saves before it are done, and reads the form then. A draft that waited
      // behind a slow one thus sends the newest answers.
      async function turn() {
        if (isSubmitted.current) return;
        const all = toAnswers(items, getValues());
        // The conditions are judged on all the answers, and then what they hide is dropped.
        const answers = withoutHiddenAnswers(all, getShownItems(items, index, all));
        const { current: last } = lastSubmission;
        // While nothing changes after a lost submission, a draft would open again what may be completed.
        const isSame = last !== undefined && isSameContent(last.answers, answers);
        // Say answers A were submitted and the reply was lost. A draft with A still in the form is
        // sent as a submission again, not as a draft. If that arrives, a later press of submit
        // with A sends nothing and counts as done. If the member changes A to B first, the draft
        // goes out as a draft.
        if (!isSame && status !== COMPLETED) await send(answers, status);
        else if (!(isSame && last.hasArrived)) await submit(answers);
        // Reached just when nothing above has thrown. A draft leaves it false, even one that
        // repeated a submission.
        isSubmitted.current = status === COMPLETED;
      }
      // `turn` is given for both outcomes, so a failed save doesn't block the next one. Each
      // caller gets the promise of its own turn, and with it its own error.
      lastSave.current = lastSave.current.then(turn, turn);
      return lastSave.current;
    },
    [getValues, index, items, send],
  );
  const onSaveDraft = useCallback(() => save(INPROGRESS), [save]);

  return {
    ...unsavedChanges,
    control,
    // Reads the values at the time of the call, and gives undefined when there is no fault.
    getFirstUnanswered: () => findFaults(items, index, getValues(), texts)[0]?.item,
    onSaveDraft,
    /** Tells whether the answers were complete. Rejects when they could not be sent. */
    async submit(onInvalid: () => void): Promise<boolean> {
      let isValid = true;
      const onFault = () => {
        isValid = false;
        onInvalid();
      };
      // `handleSubmit` doesn't tell whether the form was valid, so the fault callback notes it.
      // The validated values it offers are ignored, since `save` reads the form itself. An error
      // from `save` passes through to the caller.
      await handleSubmit(() => save(COMPLETED), onFault)();
      return isValid;
    },
    subscribe,
  };
}

export type QuestionnaireForm = ReturnType<typeof useQuestionnaireForm>;
