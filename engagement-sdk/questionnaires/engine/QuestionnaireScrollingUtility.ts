import type { QuestionRecord } from '../records';
import { QuestionnaireSingleton } from './QuestionnaireSingleton';
import { flattenQuestions, isAnswerable } from './questions';

export class QuestionnaireScrollingUtility {
  /** The question that follows the one with the `linkId` among those that apply to the member. */
  nextQuestion(linkId: string): QuestionRecord | undefined {
    const questions = flattenQuestions(QuestionnaireSingleton.getInstance().displayedQuestionList).filter(isAnswerable);
    const index = questions.findIndex((question) => question.linkId === linkId);
    return index < 0 ? undefined : questions[index + 1];
  }
}
