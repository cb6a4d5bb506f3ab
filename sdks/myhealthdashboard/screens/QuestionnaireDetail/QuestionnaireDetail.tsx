/*
 * Joins the data of the route to the renderer that draws it.
 */
import { FhirR4QuestionnaireRenderer } from './FhirR4QuestionnaireRenderer';
import { useQuestionnaireDetail } from './useQuestionnaireDetail';

export function QuestionnaireDetail() {
  return <FhirR4QuestionnaireRenderer {...useQuestionnaireDetail()} />;
}
