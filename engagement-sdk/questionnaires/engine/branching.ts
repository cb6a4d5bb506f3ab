import {
  evaluateFhirPathExpression,
  getFhirAnswerModelForQuestion,
  getFhirPathExpression,
  getLinkIdsFromFhirPathExpression,
} from '@core/fhir';

import { type AnswerInput, type BranchingEntry, type QuestionRecord, QuestionType } from '../records';
import { getChosenCodes } from './answers';
import { QuestionnaireSingleton } from './QuestionnaireSingleton';
import { flattenQuestions } from './questions';

/** An input as conditions read it. */
export const modelBranchingFor = (input: AnswerInput, { type }: QuestionRecord): unknown =>
  type === QuestionType.CHOICE ? getChosenCodes(input) : input;

export const isFhirExpressionAvailableFor = (question: QuestionRecord): boolean =>
  getFhirPathExpression(question) !== undefined;

/** Whether a question's condition holds. */
export function isApplicable(question: QuestionRecord, branchingModel: BranchingEntry[]): boolean {
  const expression = getFhirPathExpression(question);
  if (!expression) return true;
  const answers = getLinkIdsFromFhirPathExpression(expression).map((linkId) => {
    const asked = QuestionnaireSingleton.getInstance().find(linkId);
    const answer = branchingModel.find((entry) => entry.linkId === linkId)?.answer;
    return asked ? getFhirAnswerModelForQuestion(asked, answer) : null;
  });
  return evaluateFhirPathExpression(expression, answers);
}

export const getBranchingQuestions = (cookedList: QuestionRecord[]): QuestionRecord[] =>
  flattenQuestions(cookedList).filter(isFhirExpressionAvailableFor);

export const getInvalidBranchingQuestions = (
  conditionalQuestions: QuestionRecord[],
  branchingModel: BranchingEntry[],
): QuestionRecord[] => conditionalQuestions.filter((question) => !isApplicable(question, branchingModel));

/** The conditional ones that follow without another between them: the next page starts behind them. */
export function getNextBranchingQuestions(followingEntries: QuestionRecord[]): QuestionRecord[] {
  const end = followingEntries.findIndex((entry) => !isFhirExpressionAvailableFor(entry));
  return end < 0 ? followingEntries : followingEntries.slice(0, end);
}
