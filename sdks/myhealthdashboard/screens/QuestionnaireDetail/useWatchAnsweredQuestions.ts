/*
 * Works out the progress through a questionnaire from the live form values and errors, and so
 * renders again as the member types.
 */
import { type Control, useFormState, useWatch } from 'react-hook-form';

import { getAnswerField } from '@core/utils';

import { isAnswered, isQuestion } from '../../utils/questionnaireAnswers';
import type { FormValues } from '../../utils/questionnaireForm';
import { useQuestionnaireContext, useShownItems } from './QuestionnaireContext';

/** Counts the questions that show, and those of them that have a valid answer. */
export function useWatchAnsweredQuestions({ control }: { control: Control<FormValues> }) {
  const { flatItems } = useQuestionnaireContext();
  const shown = useShownItems();
  const values = useWatch({ control });
  const { errors } = useFormState({ control });

  // Hidden questions count in neither number, so the total can change with an answer that shows or
  // hides others.
  const questions = flatItems.filter((item) => isQuestion(item) && shown.has(item.linkId));
  // With 5 questions shown, 4 filled in and one of those in error, the result is 3 of 5.
  const answered = questions
    .map(({ linkId }) => getAnswerField(linkId))
    .filter((field) => !errors[field] && isAnswered(values[field]));
  return { answeredQuestions: answered.length, totalQuestions: questions.length };
}
