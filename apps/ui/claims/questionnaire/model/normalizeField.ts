/*
 * Turns one questionnaire item into the flat field that the form works with. normalizeField looks
 * up the type and control, fills file size placeholders into the texts, and leaves options,
 * validation and conditions to the helpers. Several empty values, such as an empty list of
 * conditions, become undefined on the way, so that later code can test for presence alone.
 */
import { type QuestionnaireItem, QuestionnaireItemType } from '@models/lib/common';

import { formatLabel } from '@core/format';
import { asEnumOrUndefined } from '@core/utils';

import type {
  ControlType,
  FieldOption,
  FieldType,
  FieldValidation,
  NormalizedField,
  VisibilityCondition,
} from './types';

/**
 * The first entry is the kind of answer, the second the input that shows it: an email and a number
 * share a text input but keep their own types. Record makes the compiler ask for an entry when the
 * enum grows.
 */
const TYPES: Record<QuestionnaireItemType, [FieldType, ControlType]> = {
  [QuestionnaireItemType.Attachment]: ['attachment', 'attachment'],
  [QuestionnaireItemType.Checkbox]: ['checkbox', 'checkbox'],
  [QuestionnaireItemType.CheckboxGroup]: ['checkboxGroup', 'checkboxGroup'],
  [QuestionnaireItemType.Date]: ['date', 'datePicker'],
  [QuestionnaireItemType.Dropdown]: ['select', 'dropdown'],
  [QuestionnaireItemType.Email]: ['email', 'textInput'],
  [QuestionnaireItemType.Group]: ['display', 'displayText'],
  [QuestionnaireItemType.Heading]: ['display', 'displayText'],
  [QuestionnaireItemType.Html]: ['html', 'html'],
  [QuestionnaireItemType.Integer]: ['number', 'textInput'],
  [QuestionnaireItemType.Markdown]: ['markdown', 'markdown'],
  [QuestionnaireItemType.Phone]: ['phone', 'textInput'],
  [QuestionnaireItemType.RadioButton]: ['radio', 'radioGroup'],
  [QuestionnaireItemType.RepeatableGroup]: ['display', 'displayText'],
  [QuestionnaireItemType.String]: ['text', 'textInput'],
  [QuestionnaireItemType.Time]: ['time', 'timePicker'],
};

const toItemType = asEnumOrUndefined(QuestionnaireItemType);

/**
 * An option without a display text is labelled with its code: { code: 'a' } becomes { label: 'a',
 * value: 'a' }.
 */
const extractOptions = (options: QuestionnaireItem['answerOption'] = []): FieldOption[] =>
  options.map(({ valueCoding: { code, display } }) => ({ label: display ?? code, value: code }));

/** An empty list stands for none. */
const extractOptionGroups = ({ optionGroups = [] }: QuestionnaireItem): NormalizedField['optionGroups'] =>
  optionGroups.length > 0
    ? optionGroups.map(({ answerOption, groupLabel }) => ({ groupLabel, options: extractOptions(answerOption) }))
    : undefined;

/**
 * The undefined matters to normalizeChildren, which folds a group without conditions into its
 * parent. An empty array is truthy and would keep the group apart.
 */
export const extractVisibilityConditions = ({ enableWhen }: QuestionnaireItem): VisibilityCondition[] | undefined =>
  enableWhen?.length ? enableWhen : undefined;

const DEFAULT_FILE_SIZE_UNIT = 'KB';

/**
 * Without a file size the text comes back untouched.
 */
const replaceFileSizePlaceholders = (text: string, fileSize: QuestionnaireItem['fileSize']): string =>
  fileSize ? formatLabel(text, { max: fileSize.max, unit: fileSize.unit ?? DEFAULT_FILE_SIZE_UNIT }) : text;

function extractValidation({ allowedTypes, constraint, fileSize, required, type }: QuestionnaireItem) {
  const validation: FieldValidation = { constraints: constraint, required: required ?? false };
  if (type === QuestionnaireItemType.Attachment) {
    // An empty list stands for none here, too.
    validation.allowedMimeTypes = allowedTypes?.length ? allowedTypes : undefined;
    // A maximum of 0 counts as no limit, and the unit is set only together with a size.
    if (fileSize?.max) {
      validation.maxFileSize = fileSize.max;
      validation.maxFileSizeUnit = fileSize.unit ?? DEFAULT_FILE_SIZE_UNIT;
    }
  }
  return validation;
}

export function normalizeField(item: QuestionnaireItem): NormalizedField {
  // An item whose type is not found in the enum becomes a plain text question.
  const [type, controlType] = TYPES[toItemType(item.type) ?? QuestionnaireItemType.String];
  const { fileSize, prefix, subText, subValue } = item;
  const fill = (text: string) => replaceFileSizePlaceholders(text, fileSize);
  // A maxLength of 0 means no character limit. The label falls back from text to prefix and then
  // to an empty string, so it is always a string.
  return {
    characterLimit: item.maxLength || undefined,
    controlType,
    defaultValue: item.initial,
    enableBehavior: item.enableBehavior,
    helpText: subText && fill(subText),
    id: item.linkId,
    inputLabel: controlType === 'datePicker' ? prefix || undefined : undefined,
    label: item.text ?? prefix ?? '',
    optionGroups: extractOptionGroups(item),
    options: item.answerOption && extractOptions(item.answerOption),
    placeholder: item.placeholder,
    showCharacterLimit: item.showCharacterLimit,
    size: item.size,
    subValue: subValue && { ...subValue, valueStrings: subValue.valueStrings.map(fill) },
    type,
    validation: extractValidation(item),
    visibleWhen: extractVisibilityConditions(item),
  };
}
