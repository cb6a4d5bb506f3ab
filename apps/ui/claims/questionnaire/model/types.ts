import type { EnableBehavior, EnableWhenOperator, QuestionnaireItem } from '@models/lib/common';

export type FieldType =
  | 'attachment'
  | 'checkbox'
  | 'checkboxGroup'
  | 'date'
  | 'display'
  | 'email'
  | 'html'
  | 'markdown'
  | 'number'
  | 'phone'
  | 'radio'
  | 'select'
  | 'text'
  | 'time';

/** The input that shows a field. */
export type ControlType =
  | 'attachment'
  | 'checkbox'
  | 'checkboxGroup'
  | 'datePicker'
  | 'displayText'
  | 'dropdown'
  | 'html'
  | 'markdown'
  | 'radioGroup'
  | 'textInput'
  | 'timePicker';

export interface FieldOption {
  label: string;
  value: string;
}

export interface VisibilityCondition {
  question: string;
  operator: EnableWhenOperator;
  answerCoding?: { code: string; display?: string };
}

/** What a field or a group asks of other answers before it is shown. */
export interface Conditional {
  visibleWhen?: VisibilityCondition[];
  enableBehavior?: EnableBehavior;
}

export interface FieldValidation {
  required: boolean;
  constraints?: QuestionnaireItem['constraint'];
  allowedMimeTypes?: string[];
  maxFileSize?: number;
  maxFileSizeUnit?: string;
}

export interface NormalizedField extends Conditional {
  id: string;
  label: string;
  type: FieldType;
  controlType: ControlType;
  validation: FieldValidation;
  characterLimit?: number;
  defaultValue?: unknown;
  helpText?: string;
  /** Of a date's own input, below the question. */
  inputLabel?: string;
  optionGroups?: { groupLabel: string; options: FieldOption[] }[];
  options?: FieldOption[];
  placeholder?: string;
  showCharacterLimit?: boolean;
  size?: QuestionnaireItem['size'];
  subValue?: QuestionnaireItem['subValue'];
}

export interface NormalizedGroup extends Conditional {
  id: string;
  title: string;
  fields: NormalizedField[];
  /** Groups that other answers show or hide. */
  nestedGroups?: NormalizedGroup[];
  helpText?: string;
  /** Its answer is a list of entries, each with an answer for each field. */
  isRepeating: boolean;
  minOccurs: number;
  maxOccurs: number;
  /** Labels the button that adds an entry. */
  action?: string;
  cardDisplay?: QuestionnaireItem['cardDisplay'];
  modalTitle?: string;
}

export interface NormalizedStep {
  id: string;
  order: number;
  title: string;
  groups: NormalizedGroup[];
  /** In the order of the screen. A repeating group counts as one field. */
  fieldIds: string[];
}

/** A questionnaire as the form reads it. */
export interface NormalizedQuestionnaire {
  id: string;
  steps: NormalizedStep[];
  allFields: NormalizedField[];
}
