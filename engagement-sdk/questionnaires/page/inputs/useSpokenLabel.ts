/*
 * Adds the content's wording for required questions after the question's text, so one string tells
 * both; missing text counts as empty.
 */
import { useContent } from '../../../core/hooks';
import type { QuestionRecord } from '../../records';

/** The question as an input speaks it. */
export function useSpokenLabel({ required, text = '' }: QuestionRecord): string {
  const { requireAccessibilityLabel } = useContent().questionnaire.digitalQuestionnaireQuestionContent;
  return required ? `${text} ${requireAccessibilityLabel}` : text;
}
