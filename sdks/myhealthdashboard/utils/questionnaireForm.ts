/*
 * Connects the questionnaire to react-hook-form: it renames answers between link ids and field
 * names, and validates them. The resolver turns form values back into answers, finds out which
 * items are shown, and checks only the questions among those. The same fault search can be used
 * outside the resolver, with the faults in item order.
 */
import type { FieldErrors, Resolver } from 'react-hook-form';

import { parseFormDate } from '@core/format';
import { getAnswerField } from '@core/utils';
import { isDecimal } from '@core/validators';

import type { AnswerFormValue, QuestionnaireAnswers } from '../services/questionnaires/types';
import { getShownItems, isAnswered, isQuestion, type ItemIndex } from './questionnaireAnswers';
import type { FlatItem } from './questionnaireItems';

/** By field: the form would read the dots of a `linkId` as a path. */
export type FormValues = Record<string, AnswerFormValue>;

export const toFormValues = (answers: QuestionnaireAnswers): FormValues =>
  Object.fromEntries(Object.entries(answers).map(([linkId, value]) => [getAnswerField(linkId), value]));

/**
 * Goes through the items, not the fields, so that every question gets an entry, undefined if its
 * field is missing, and groups and display texts get none.
 */
export const toAnswers = (items: FlatItem[], values: FormValues): QuestionnaireAnswers =>
  Object.fromEntries(items.filter(isQuestion).map(({ linkId }) => [linkId, values[getAnswerField(linkId)]]));

interface ErrorTexts {
  invalidDate: string;
  invalidNumber: string;
  required: string;
}

function findFault({ required, type }: FlatItem, value: AnswerFormValue, texts: ErrorTexts): string | undefined {
  // An empty optional question passes here, so the format checks below see only real answers. The
  // number 0 counts as answered.
  if (!isAnswered(value)) return required ? texts.required : undefined;
  if (type === 'date') return parseFormDate(String(value)).isValid ? undefined : texts.invalidDate;
  const isNumber = type === 'decimal' || type === 'integer';
  return isNumber && !isDecimal(String(value)) ? texts.invalidNumber : undefined;
}

/** What keeps the member from submitting, by `linkId` and in the order of the questions. A hidden one never does. */
export function findFaults(items: FlatItem[], index: ItemIndex, values: FormValues, texts: ErrorTexts) {
  const answers = toAnswers(items, values);
  const shown = getShownItems(items, index, answers);
  return items.flatMap((item) => {
    // `shown` was worked out from the same answers, so a required question that is hidden yields
    // no message.
    const message = shown.has(item.linkId) && isQuestion(item) && findFault(item, answers[item.linkId], texts);
    return message ? { item, message } : [];
  });
}

/** Checks the questions of all pages. */
export const createResolver =
  (items: FlatItem[], index: ItemIndex, texts: ErrorTexts): Resolver<FormValues> =>
  (values) => {
    const faults = findFaults(items, index, values, texts);
    if (faults.length === 0) return { errors: {}, values };
    // react-hook-form expects either the values or the errors filled, hence the empty `values`
    // beside them.
    const errors: FieldErrors<FormValues> = {};
    for (const { item, message } of faults) errors[getAnswerField(item.linkId)] = { message, type: 'answer' };
    return { errors, values: {} };
  };
