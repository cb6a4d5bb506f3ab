import {
  type AnswerInput,
  type AnswerValue,
  type ChoiceSelection,
  type DropdownSelection,
  type QuestionRecord,
  QuestionType,
  QuestionTypeChoice,
} from '../records';
import { getCodeForChoice } from './questions';

const { CHECKBOX, DROPDOWN, RADIO } = QuestionTypeChoice;

const isSelectionList = (control: string | undefined) => control === CHECKBOX || control === RADIO;

const isDropdownSelection = (input: AnswerInput): input is DropdownSelection =>
  typeof input === 'object' && 'value' in input;

/** The codes that an input of a choice holds. */
export function getChosenCodes(input: AnswerInput): string[] {
  if (Array.isArray(input)) return input.map(({ code }) => code);
  return isDropdownSelection(input) ? [input.value] : [];
}

function modelSubmitForChoice(input: AnswerInput, control: string | undefined): AnswerValue[] | undefined {
  if (isSelectionList(control) && Array.isArray(input)) {
    return input.map(({ code, title }) => ({ valueCoding: { code, display: title } }));
  }
  if (control === DROPDOWN && isDropdownSelection(input)) {
    return [{ valueCoding: { code: input.value, display: input.label } }];
  }
  return undefined;
}

const textOf = (input: AnswerInput) => (typeof input === 'object' ? '' : String(input ?? ''));

/** An input as it is sent. */
export function modelSubmitForQuestion(input: AnswerInput, question: QuestionRecord): AnswerValue[] | undefined {
  switch (question.type) {
    case QuestionType.CHOICE:
      return modelSubmitForChoice(input, getCodeForChoice(question));
    case QuestionType.DATE:
      return [{ valueDate: textOf(input) }];
    case QuestionType.STRING:
    case QuestionType.TEXT:
      return [{ valueString: textOf(input) }];
    case QuestionType.DECIMAL:
      return [{ valueDecimal: Number(input) }];
    default:
      return undefined;
  }
}

const toSelection = ({ valueCoding }: AnswerValue): ChoiceSelection => ({
  code: valueCoding?.code ?? '',
  selected: true,
  title: valueCoding?.display ?? '',
});

/** A stored answer as its input holds it. */
export function modelInputFrom(answers: AnswerValue[], question: QuestionRecord): AnswerInput {
  switch (question.type) {
    case QuestionType.CHOICE: {
      const selections = answers.map(toSelection);
      if (getCodeForChoice(question) !== DROPDOWN) return selections;
      const [selection] = selections;
      return selection && { label: selection.title, value: selection.code };
    }
    case QuestionType.DATE:
      return answers.find(({ valueDate }) => valueDate)?.valueDate ?? '';
    case QuestionType.DECIMAL:
      return Number(answers.find(({ valueDecimal }) => valueDecimal !== undefined)?.valueDecimal ?? 0);
    default:
      return answers.find(({ valueString }) => valueString)?.valueString ?? '';
  }
}

export function checkIfInputIsEmpty(input: AnswerInput, { type }: QuestionRecord): boolean {
  if (type === QuestionType.DECIMAL) return typeof input !== 'number' || Number.isNaN(input);
  if (Array.isArray(input)) return input.length === 0;
  return input === undefined || (typeof input === 'string' && input.trim() === '');
}
