import { asArray, getAnswerField } from '@core/utils';
import { isDecimal } from '@core/validators';
import { getChoiceType, getValueCoding } from '@ui/form';

import type { BookingForm, VisitReason } from '../services/types';
import type { Booking, QuestionnaireItem } from '../services/wire';

type Answers = Record<string, unknown>;
type BookedItem = Booking['item'][number];

export const VISIT_REASON_ID = 'visit-reason-id';

const TEXT_TYPES = ['decimal', 'integer', 'string', 'text'];
const NUMBER_CHECKS: Partial<Record<string, (text: string) => boolean>> = {
  decimal: isDecimal,
  integer: (text) => /^\s*-?\d+\s*$/.test(text),
};
const getAnswer = (answers: Answers, linkId: string) => answers[getAnswerField(linkId)];

/** The questions of a booking form, without the groups that hold them. */
const listQuestions = (items: readonly QuestionnaireItem[] = []): QuestionnaireItem[] =>
  items.flatMap((item) => (item.type === 'group' ? listQuestions(item.item) : item));

const getChosenOptions = ({ answerOption = [], linkId }: QuestionnaireItem, answers: Answers) => {
  const chosen = asArray(getAnswer(answers, linkId));
  return answerOption.filter((option) => chosen.includes(getValueCoding(option)));
};

/** The options that the form comes with. */
export function getInitialAnswers(items?: readonly QuestionnaireItem[]): Answers {
  return Object.fromEntries(
    listQuestions(items).flatMap((item) => {
      const values = item.answerOption?.filter(({ initialSelected }) => initialSelected).map(getValueCoding) ?? [];
      const value = getChoiceType(item) === 'check-box' ? values : values[0];
      return values.length > 0 ? [[getAnswerField(item.linkId), value]] : [];
    }),
  );
}

/** The questions that hold a booking up. One of a kind that the form cannot draw does not. */
export const getRequiredFields = (items?: readonly QuestionnaireItem[]) =>
  listQuestions(items)
    .filter(({ required, type }) => required && (type === 'choice' || TEXT_TYPES.includes(type)))
    .map(({ linkId }) => getAnswerField(linkId));

/** The questions whose answer is a number, each with what tells one. */
export const getNumberFields = (items?: readonly QuestionnaireItem[]) =>
  listQuestions(items).flatMap(({ linkId, type }) => {
    const isNumber = NUMBER_CHECKS[type];
    return isNumber ? { field: getAnswerField(linkId), isNumber } : [];
  });

export const isAnswered = (answer: unknown) =>
  Array.isArray(answer) ? answer.length > 0 : typeof answer === 'string' && answer.trim() !== '';

/** An answer's value need not be the plain code by which the visit reasons go. */
export function findVisitReason(form: BookingForm | undefined, answers: Answers): VisitReason | undefined {
  const question = listQuestions(form?.items).find(({ linkId }) => linkId === VISIT_REASON_ID);
  const code = question && getChosenOptions(question, answers)[0]?.valueCoding?.code;
  return form?.visitReasons.find((reason) => reason.code === code);
}

function toValue(type: string, text: string) {
  if (type === 'decimal') return { valueDecimal: Number(text) };
  return type === 'integer' ? { valueInteger: Number(text) } : { valueString: text };
}

function toTextItem({ linkId, type }: Pick<QuestionnaireItem, 'linkId' | 'type'>, answers: Answers): BookedItem[] {
  const answer = getAnswer(answers, linkId);
  return typeof answer === 'string' && answer.trim() ? [{ answer: [toValue(type, answer.trim())], linkId }] : [];
}

/** What the member sees answered. The further text of an option that was given up again is left out. */
export function toBooking(items: readonly QuestionnaireItem[] | undefined, answers: Answers): Booking {
  const item = listQuestions(items).flatMap((question): BookedItem[] => {
    const { item: children = [], linkId, type } = question;
    if (type !== 'choice') return TEXT_TYPES.includes(type) ? toTextItem(question, answers) : [];
    const chosen = getChosenOptions(question, answers);
    if (chosen.length === 0) return [];
    const answer = chosen.map(({ valueCoding: { code, display } = {} }) => ({ valueCoding: { code, display } }));
    const further = children.filter((child) =>
      chosen.some(({ additionalText }) => additionalText?.linkId === child.linkId),
    );
    return [{ answer, linkId }, ...further.flatMap((child) => toTextItem({ ...child, type: 'text' }, answers))];
  });
  return { item, resourceType: 'QuestionnaireResponse', status: 'completed' };
}
