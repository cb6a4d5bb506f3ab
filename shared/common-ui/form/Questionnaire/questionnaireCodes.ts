import {
  type AnswerOption,
  getItemControl,
  getItemControlCoding,
  getOptionLabel,
  getPlanCode,
  type QuestionnaireItem,
} from '@core/fhir';
import type { Language } from '@core/models';

/** An option's value: the plan's own code, or else that of its coding. */
export const getValueCoding = (option: AnswerOption): string | undefined =>
  getPlanCode(option) ?? option.valueCoding?.code;

/** The control of a choice. Many a booking form names none. */
export const getChoiceType = (item: Pick<QuestionnaireItem, 'extension'>): string =>
  getItemControl(item) ?? getItemControlCoding(item) ?? 'drop-down';

export const createSelectChoice = (language: Language) => (option: AnswerOption) => ({
  label: getOptionLabel(option, language),
  value: getValueCoding(option) ?? 'unknown value',
});
