/*
 * Builds the sentence a screen reader speaks for a category. It takes the displayed questions of
 * that category from the shared questionnaire state, works out the share that pass validation, and
 * fills the result into the text for the category's status.
 */
import { useContent } from '../../core/hooks';
import { getQuestionsForProgress } from '../engine/order';
import { checkValidationFor } from '../engine/validation';
import { CategoryStatus, type QuestionnaireCategory } from '../records';
import { useDigitalQuestionnaire } from '../useDigitalQuestionnaire';

/** Says how far the member has come with a category. */
export function useSpokenCategory() {
  const { state } = useDigitalQuestionnaire();
  const { accessibilityTexts: texts, defaultTime } = useContent().questionnaire.estimatedTimeAndIncentivesContent;

  return ({ linkId, status, text }: QuestionnaireCategory): string => {
    const displayedQuestions = state.displayedQuestions.filter((question) => question.linkId === linkId);
    const questions = getQuestionsForProgress({ displayedQuestions });
    const answered = questions.filter((question) => checkValidationFor(state, true, question));
    // Two valid answers out of three give 67. The length check avoids dividing by zero, which
    // would put "NaN" into the sentence.
    const percent = questions.length > 0 ? Math.round((answered.length / questions.length) * 100) : 0;
    const templates = { [CategoryStatus.COMPLETED]: texts.completed, [CategoryStatus.IN_PROGRESS]: texts.inProgress };
    const template = status === CategoryStatus.OPEN ? texts.open : templates[status];
    // The texts are inserted through functions because replace() treats patterns such as "$&" in a
    // plain string specially. Each placeholder is filled once, at its first occurrence.
    return template
      .replace('{category}', () => text)
      .replace('{percent}', String(percent))
      .replace('{estimated time}', () => defaultTime.value);
  };
}
