/*
 * Works out which questionnaire items are visible for a set of answers, and turns saved answers
 * into form values. Visibility is decided in one pass over the flat item list: each item is tested
 * against the answers that still count, and a hidden item's answer stops counting for the items
 * after it. The resulting set of ids can then be used to filter what is sent.
 */
import {
  evaluateFhirPathExpression,
  getFhirAnswerModelForQuestion,
  getFhirPathExpression,
  getLinkIdsFromFhirPathExpression,
} from '@core/fhir';
import { asArray } from '@core/utils';

import type { AnswerFormValue, Questionnaire, QuestionnaireAnswers } from '../services/questionnaires/types';
import type { AnswerValue } from '../services/questionnaires/wire';
import { type FlatItem, flattenQuestionnaireItems, getChoiceType } from './questionnaireItems';

export type ItemIndex = Readonly<Partial<Record<string, FlatItem>>>;

/** 0 is an answer. */
export const isAnswered = (value: AnswerFormValue): value is NonNullable<AnswerFormValue> =>
  typeof value === 'number' || Boolean(value?.length);

export const isQuestion = ({ type }: Pick<FlatItem, 'type'>) => type !== 'display' && type !== 'group';

/**
 * Both conditions must hold where an item has both: the chosen answer of another question, then
 * the expression. An item with neither is shown.
 */
function isShown(item: FlatItem, index: ItemIndex, answers: QuestionnaireAnswers): boolean {
  const { additionalText } = item;
  if (additionalText) {
    const chosen: unknown[] = asArray(answers[additionalText.linkId]);
    if (!chosen.includes(additionalText.answer)) return false;
  }
  const expression = getFhirPathExpression(item);
  if (!expression) return true;
  // One model per id, in the order of the ids. An unknown id gives null, an unanswered question
  // counts as ''.
  const models = getLinkIdsFromFhirPathExpression(expression).map((linkId) => {
    const question = index[linkId];
    return question ? getFhirAnswerModelForQuestion(question, answers[linkId] ?? '') : null;
  });
  return evaluateFhirPathExpression(expression, models);
}

/** The ids of what the member sees. The answer to a question that is hidden now reveals nothing either. */
export function getShownItems(items: FlatItem[], index: ItemIndex, answers: QuestionnaireAnswers): Set<string> {
  // A copy, because hidden answers are deleted from it. If Q2 depends on Q1 and Q1 gets hidden, Q2
  // no longer sees Q1's answer and is hidden too. This works only when Q1 comes before Q2 in
  // `items`.
  const current = { ...answers };
  const shown = new Set<string>();
  for (const item of items) {
    if (isShown(item, index, current)) shown.add(item.linkId);
    else delete current[item.linkId];
  }
  return shown;
}

/** An item that is hidden now is sent without the answer that it had, which takes that back. */
export const withoutHiddenAnswers = (answers: QuestionnaireAnswers, shown: ReadonlySet<string>): QuestionnaireAnswers =>
  Object.fromEntries(Object.entries(answers).filter(([linkId]) => shown.has(linkId)));

/**
 * Takes the first field that is neither null nor undefined, so a saved 0 becomes '0' and is not
 * skipped.
 */
const readAnswer = (answer: AnswerValue) =>
  String(
    answer.valueCoding?.code ??
      answer.valueDate ??
      answer.valueDecimal ??
      answer.valueInteger ??
      answer.valueString ??
      '',
  );

/** What was saved on an earlier visit, as the form holds it. */
export function getSavedAnswers({ item }: Pick<Questionnaire, 'item'>): QuestionnaireAnswers {
  const questions = flattenQuestionnaireItems(item).filter(isQuestion);
  return Object.fromEntries(
    questions.map((question) => {
      const values = (question.answer ?? []).map(readAnswer);
      // The type is tested first because `getChoiceType` throws for an item without a control.
      // Check boxes keep every value; other questions keep the first, or '' when there is none.
      const holdsList = question.type === 'choice' && getChoiceType(question) === 'check-box';
      return [question.linkId, holdsList ? values : (values[0] ?? '')];
    }),
  );
}
