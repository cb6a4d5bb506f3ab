import {
  type BranchingEntry,
  type DigitalQuestionnaireState,
  type QuestionRecord,
  QuestionType,
  type SubmitModelItem,
} from '../records';
import { isApplicable, isFhirExpressionAvailableFor } from './branching';
import { getHiddenTexts, hasItems, isGroupQuestion } from './questions';
import { findEntry } from './unanswered';
import { checkValidationFor } from './validation';

/** The entries that pages are made of. A group without questions would be an empty page. */
export const restructureQuestionnaire = (items: QuestionRecord[]): QuestionRecord[] =>
  items.filter((item) => !isGroupQuestion(item) || hasItems(item));

/** What an option asks for besides counts only while the option is chosen. */
function hideAdditionalTextQuestion(question: QuestionRecord, submitModel: SubmitModelItem[]): QuestionRecord[] {
  const answer = findEntry(submitModel, question.linkId)?.answer ?? [];
  const hidden = getHiddenTexts(
    question,
    answer.map(({ valueCoding }) => valueCoding?.code),
  );
  return (question.item ?? []).filter(({ linkId }) => !hidden.includes(linkId));
}

/** What of the entries applies to the member, with what belongs to it. */
export function buildQuestionListForQuestionnaire(
  branchingModel: BranchingEntry[],
  submitModel: SubmitModelItem[],
  entries: QuestionRecord[],
): QuestionRecord[] {
  return entries.flatMap((entry) => {
    if (!isApplicable(entry, branchingModel)) return [];
    if (!hasItems(entry)) return [entry];
    const below = hideAdditionalTextQuestion(entry, submitModel);
    const item = buildQuestionListForQuestionnaire(branchingModel, submitModel, below);
    return isGroupQuestion(entry) && item.length === 0 ? [] : [{ ...entry, item }];
  });
}

const filterItemsForNonGroupQuestions = (entries: QuestionRecord[]): QuestionRecord[] =>
  entries.map((entry) => ({
    ...entry,
    item: isGroupQuestion(entry) ? filterItemsForNonGroupQuestions(entry.item ?? []) : [],
  }));

const getQuestionByOrientation = (entries: QuestionRecord[]): QuestionRecord[] =>
  entries.flatMap((entry) =>
    !hasItems(entry) || entry.orientation ? [entry] : getQuestionByOrientation(entry.item ?? []),
  );

/** What the progress bar counts. */
export const getQuestionsForProgress = ({
  displayedQuestions,
}: Pick<DigitalQuestionnaireState, 'displayedQuestions'>): QuestionRecord[] =>
  getQuestionByOrientation(filterItemsForNonGroupQuestions(displayedQuestions)).filter(
    ({ type }) => type !== QuestionType.DISPLAY,
  );

/** The back end's count, which leaves out the conditional questions, with those of them that apply. */
export function fetchTotalProgress(state: DigitalQuestionnaireState, category?: { linkId?: string }): number {
  const { questionnaire } = state;
  const counted = category?.linkId
    ? questionnaire.item?.find(({ linkId }) => linkId === category.linkId)
    : questionnaire;
  return (counted?.count ?? 0) + getQuestionsForProgress(state).filter(isFhirExpressionAvailableFor).length;
}

export const fetchCurrentProgress = (state: DigitalQuestionnaireState): number =>
  getQuestionsForProgress(state).filter((question) => checkValidationFor(state, true, question)).length;
