import { CategoryStatus, type QuestionRecord, type SubmitModelItem } from '../records';
import { flattenQuestions, isAnswerable, isGroupQuestion, isRequired } from './questions';
import { hasAnswer } from './submitModel';

/** The entry with the `linkId` at any depth: a category's questions are walked without their group. */
export function findEntry(entries: SubmitModelItem[], linkId: string): SubmitModelItem | undefined {
  for (const entry of entries) {
    const found = entry.linkId === linkId ? entry : findEntry(entry.item ?? [], linkId);
    if (found) return found;
  }
  return undefined;
}

/** Reports each required question without an answer. What belongs to a required question is required too. */
export function findAllRequiredUnansweredQuestions(
  entries: SubmitModelItem[],
  questions: QuestionRecord[],
  onFound: (question: QuestionRecord) => void,
  forceRequired = false,
): void {
  for (const question of questions) {
    const isAsked = isAnswerable(question) && (forceRequired || isRequired(question));
    if (isAsked && !hasAnswer(findEntry(entries, question.linkId))) onFound(question);
    else {
      const areChildrenRequired = !isGroupQuestion(question) && isRequired(question);
      findAllRequiredUnansweredQuestions(entries, question.item ?? [], onFound, areChildrenRequired);
    }
  }
}

/** Reports the first one, and gives the top-level question that it belongs to. */
export function findRequiredUnansweredQuestion(
  entries: SubmitModelItem[],
  questions: QuestionRecord[],
  onFound: (question: QuestionRecord) => void,
  forceRequired = false,
): QuestionRecord | undefined {
  return questions.find((question) => {
    const found: QuestionRecord[] = [];
    findAllRequiredUnansweredQuestions(entries, [question], (each) => found.push(each), forceRequired);
    if (found[0]) onFound(found[0]);
    return found.length > 0;
  });
}

/** How far the member has come with a questionnaire or a category of it. */
export function getQuestionnaireStatusHelper(
  validation: string[],
  submitModel: SubmitModelItem[],
  displayedQuestions: QuestionRecord[],
): CategoryStatus {
  const questions = flattenQuestions(displayedQuestions).filter(isAnswerable);
  if (!questions.some(({ linkId }) => hasAnswer(findEntry(submitModel, linkId)))) return CategoryStatus.OPEN;
  const open = questions.filter(({ linkId }) => validation.includes(linkId));
  findAllRequiredUnansweredQuestions(submitModel, displayedQuestions, (question) => open.push(question));
  return open.length > 0 ? CategoryStatus.IN_PROGRESS : CategoryStatus.COMPLETED;
}
