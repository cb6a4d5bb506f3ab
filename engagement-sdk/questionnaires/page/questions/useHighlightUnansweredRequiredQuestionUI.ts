import { isGroupQuestion, isRequired } from '../../engine/questions';
import { isRetainedFor } from '../../engine/validation';
import type { QuestionRecord } from '../../records';
import { useDigitalQuestionnaire } from '../../useDigitalQuestionnaire';

/** Whether the question is marked as one that still has to be answered. */
export function useHighlightUnansweredRequiredQuestionUI({ question }: { question: QuestionRecord }): boolean {
  const { state } = useDigitalQuestionnaire();
  return (
    state.feature.highlightUnansweredRequiredQuestion &&
    !isGroupQuestion(question) &&
    isRequired(question) &&
    !isRetainedFor(state, question)
  );
}
