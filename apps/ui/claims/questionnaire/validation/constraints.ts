import type { z } from 'zod';

import { formatLabel } from '@core/format';

import { createDateValue, isDate } from '../answers/dateTime';
import type { FieldType, FieldValidation } from '../model/types';
import type { ValidationMessages } from './messages';

const bound = (pattern: RegExp, expression: string) => {
  const figure = pattern.exec(expression)?.[1];
  return figure === undefined ? undefined : Number(figure);
};

/** What the form's author wrote for the checks that every field has. */
export function extractMessagesFromConstraints({ constraints = [] }: FieldValidation) {
  const messages: { maxLength?: string; minLength?: string; required?: string } = {};
  for (const { expression, human } of constraints) {
    if (!expression || !human) continue;
    if (/required|exists|minCheckboxGroupSelections/.test(expression)) messages.required = human;
    else if (/length\s*>=\s*\d/.test(expression)) messages.minLength = human;
    else if (/length\s*<=\s*\d/.test(expression)) messages.maxLength = human;
  }
  const general = constraints.find(({ expression, human }) => human && !expression);
  return general ? { ...messages, required: general.human } : messages;
}

/** Whether something must be answered is not for these checks to say. */
const shouldSkipValidation = (value: unknown) => value === undefined || value === null || coerceToText(value) === '';

const coerceToText = (value: unknown): string => (Array.isArray(value) ? value.join() : String(value));

const matches = (pattern: string, text: string) => {
  try {
    return new RegExp(pattern).test(text);
  } catch {
    // A pattern that cannot be read must not keep the member from going on.
    return true;
  }
};

/** Why an answer breaks a constraint. An expression that is not known here never does. */
function findBreach(
  { expression = '', human }: NonNullable<FieldValidation['constraints']>[number],
  value: unknown,
  texts: ValidationMessages,
): string | undefined {
  const text = coerceToText(value);
  const pattern = /^matches\('(.*)'\)$/.exec(expression)?.[1];
  if (pattern !== undefined) return matches(pattern, text) ? undefined : human || texts.invalidValue;

  const isLength = expression.includes('length');
  const least = bound(isLength ? /length\s*>=?\s*(\d+)/ : />=\s*(\d+)/, expression);
  const most = bound(isLength ? /length\s*<=?\s*(\d+)/ : /<=\s*(\d+)/, expression);
  // A list is as long as it has entries.
  const figure = Array.isArray(value) ? value.length : isLength ? text.length : Number(value);
  if (least !== undefined && figure < least) {
    return human || formatLabel(isLength ? texts.minLength : texts.minValue, { limit: least });
  }
  if (most === undefined || !(figure > most)) return undefined;
  return human || formatLabel(isLength ? texts.maxLength : texts.maxValue, { limit: most });
}

export function applyConstraints(
  rule: z.ZodType,
  { constraints = [] }: FieldValidation,
  texts: ValidationMessages,
): z.ZodType {
  if (constraints.length === 0) return rule;
  return rule.superRefine((value, { addIssue }) => {
    if (shouldSkipValidation(value)) return;
    for (const constraint of constraints) {
      const message = findBreach(constraint, value, texts);
      if (message === undefined) continue;
      addIssue({ code: 'custom', message });
      return;
    }
  });
}

interface StandardType {
  contentKey: keyof ValidationMessages;
  format: Pick<RegExp, 'test'>;
}

const STANDARD_TYPES: Partial<Record<FieldType, StandardType>> = {
  date: { contentKey: 'invalidDate', format: { test: isDate } },
  email: { contentKey: 'invalidEmail', format: /^[^\s@]+@(?:[a-z\d](?:[a-z\d-]*[a-z\d])?\.)+[a-z]{2,}$/i },
  number: { contentKey: 'invalidNumber', format: /^\d+$/ },
  phone: { contentKey: 'invalidPhone', format: /^\d{3}-?\d{3}-?\d{4}$/ },
  time: { contentKey: 'invalidTime', format: /^\d{1,2}:\d{2} [AP]M$/ },
};

export function applyStandardTypeValidation(
  rule: z.ZodType,
  fieldType: FieldType,
  texts: ValidationMessages,
): z.ZodType {
  const standard = STANDARD_TYPES[fieldType];
  if (!standard) return rule;
  return rule.refine((value) => shouldSkipValidation(value) || standard.format.test(coerceToText(value)), {
    error: texts[standard.contentKey],
  });
}

/** The days of care that a claim is for. The end of a stay is none of them, since it may still lie ahead. */
const CARE_DATES = ['dateAdmitted', 'firstDateTreated', 'treatmentDate'];

export function applyCareDate(rule: z.ZodType, fieldId: string, texts: ValidationMessages): z.ZodType {
  if (!CARE_DATES.includes(fieldId)) return rule;
  return rule.refine((value) => Number(createDateValue(value) ?? 0) <= Date.now(), { error: texts.futureDate });
}
