/*
 * Works out the codes to disable from the current selection and the exclusive option named in the
 * questionnaire's dynamic content. It keeps no state, so the result follows each change of the
 * selection.
 */
import { isDefined } from '@core/utils';

import { useViewModel } from '../../../core/useViewModel';
import { getCodeForAnswerOption, getCodeForChoice } from '../../engine/questions';
import { type ChoiceSelection, type QuestionRecord, QuestionTypeChoice } from '../../records';

/** The options that cannot be chosen now: "none of these" excludes the others, and they exclude it. */
export function useChoiceOptionDisabled(
  options: ChoiceSelection[],
  question: QuestionRecord,
  questionnaireId: string,
): string[] {
  const [dashboard] = useViewModel('questionnaireDashboard');
  const exclusive = dashboard.getQuestionnaireDynamicContent('validateAnswerOption', questionnaireId)?.value;
  // With nothing selected, everything can still be chosen.
  if (getCodeForChoice(question) !== QuestionTypeChoice.CHECKBOX || !exclusive || options.length === 0) return [];

  const { answerOption = [] } = question;
  // The option is found by its exact display text, not by its code.
  const exclusiveOption = answerOption.find(({ valueCoding }) => valueCoding?.display === exclusive);
  const exclusiveCode = exclusiveOption && getCodeForAnswerOption(exclusiveOption);
  if (!exclusiveCode) return [];
  // With A selected, only "none" is disabled. With "none" selected, A and B are, while "none"
  // itself stays enabled so that it can be cleared.
  if (!options.some(({ code }) => code === exclusiveCode)) return [exclusiveCode];
  return answerOption
    .map(getCodeForAnswerOption)
    .filter(isDefined)
    .filter((code) => code !== exclusiveCode);
}
