/*
 * Sends the answers of a questionnaire, all of them on completion and otherwise only those that
 * differ from what the back end is known to hold. That knowledge starts with the saved answers and
 * is updated around each request, so a failed save is made up for by the next one.
 */
import { useCallback, useState } from 'react';

import { isSameContent } from '@core/cache/argumentsKey';
import { Engagement } from '@core/models';

import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import type { AnswerFormValue, Questionnaire, QuestionnaireAnswers } from '../../services/questionnaires/types';
import { getSavedAnswers, isAnswered } from '../../utils/questionnaireAnswers';
import { pickQuestions } from '../../utils/questionnaireItems';

const { COMPLETED } = Engagement.QuestionnaireCompletionStatus;

/**
 * Two values that both count as unanswered are the same, whatever their form, so a question left
 * blank is not sent.
 */
const isSame = (one: AnswerFormValue, other: AnswerFormValue) =>
  isSameContent(one, other) || !(isAnswered(one) || isAnswered(other));

/** A draft has only what has changed here: the other questions may have been answered on another phone since. */
export function useSendAnswers(questionnaire: Questionnaire, memberUid: string) {
  const { questionnaireService } = useMyHealthDashboardContextOnly();
  /** What the back end has. An answer on its way is missing, since it may be lost. */
  const [held] = useState(() => new Map(Object.entries(getSavedAnswers(questionnaire))));

  return useCallback(
    async (answers: QuestionnaireAnswers, status: Engagement.QuestionnaireCompletionStatus) => {
      const isDraft = status !== COMPLETED;
      // A link id missing from held counts as new whatever its value, which is how answers from a
      // failed request get into the next draft.
      const isNew = (linkId: string) => !held.has(linkId) || !isSame(held.get(linkId), answers[linkId]);
      const all = Object.keys(getSavedAnswers(questionnaire));
      const sent = isDraft ? all.filter(isNew) : all;
      // A draft without news resolves without a request, and the caller can take it as saved.
      if (sent.length === 0) return;

      sent.forEach((linkId) => held.delete(linkId));
      const item = isDraft ? pickQuestions(questionnaire.item, new Set(sent)) : questionnaire.item;
      const shortened = { ...questionnaire, item };
      await questionnaireService.saveQuestionnaire({ answers, memberUid, questionnaire: shortened, status });
      // Reached only when the request succeeded. After a failure the link ids stay out of held.
      sent.forEach((linkId) => held.set(linkId, answers[linkId]));
    },
    [held, memberUid, questionnaire, questionnaireService],
  );
}
