import { digitsOf, isForeignNumber } from '@core/format';

import type { EngagementContent } from '../../content';
import { DIGITAL_QUESTIONNAIRE_VALIDATION_REGEX_EXPRESSION } from '../constants';
import {
  type AnswerInput,
  type DigitalQuestionnaireState,
  type QuestionRecord,
  QuestionType,
  type RetentionEntry,
} from '../records';
import { flattenQuestions, isAnswerable, isGroupQuestion, isRequired } from './questions';

type InputErrors = EngagementContent['questionnaire']['digitalQuestionnaireContent']['inputErrors'];

/** True when an input fails its question's validation. An empty one never does, nor do blanks around another. */
export function directValidation(input: AnswerInput, { type, validationType = '' }: QuestionRecord): boolean {
  const value = typeof input === 'string' ? input.trim() : input;
  const isTested = typeof value === 'string' || (typeof value === 'number' && type === QuestionType.DECIMAL);
  const pattern = DIGITAL_QUESTIONNAIRE_VALIDATION_REGEX_EXPRESSION[validationType];
  if (!isTested || !value || !pattern) return false;
  return !new RegExp(pattern).test(String(value));
}

export function getInputErrorText({ inputErrors }: { inputErrors: InputErrors }, question: QuestionRecord): string {
  const texts: Partial<Record<string, string>> = inputErrors;
  return texts[question.validationType ?? ''] ?? inputErrors.other;
}

/** Lays typed digits out as "555-123-4567". A number of another country stays as it is, or it would be cut to a wrong one. */
export function addHyphensToPhoneNumber(text: string): string {
  if (isForeignNumber(text)) return text;
  const digits = digitsOf(text);
  const national = digits.length > 10 ? digits.replace(/^1/, '') : digits;
  return [national.slice(0, 3), national.slice(3, 6), national.slice(6, 10)].filter(Boolean).join('-');
}

/** Nine digits get the hyphen of a ZIP code. */
export const addHyphenToZip = (text: string) => text.replace(/^(\d{5})(\d{4})$/, '$1-$2');

type Held = Pick<DigitalQuestionnaireState, 'retention' | 'validation'>;

const isHeld = (retention: RetentionEntry[], question: QuestionRecord) =>
  retention.some(({ linkId }) => linkId === question.linkId);

/** Whether a question has an answer. A group has one once all that it requires is answered. */
export function isRetainedFor({ retention }: Pick<Held, 'retention'>, question: QuestionRecord): boolean {
  if (!isGroupQuestion(question)) return isHeld(retention, question);
  const members = flattenQuestions(question.item ?? []).filter(isAnswerable);
  return (
    members.some((member) => isHeld(retention, member)) &&
    members.every((member) => !isRequired(member) || isHeld(retention, member))
  );
}

/** Whether nothing about a question is invalid and, if `strict`, it is answered too. */
export function checkValidationFor(state: Held, strict: boolean, question: QuestionRecord): boolean {
  if (strict && !isRetainedFor(state, question)) return false;
  return !flattenQuestions([question]).some(({ linkId }) => state.validation.includes(linkId));
}
