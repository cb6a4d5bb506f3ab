/*
 * Describes a questionnaire as steps that hold items, where an item may hold further items to any
 * depth. Nearly all item fields are optional, so sparse definitions still parse, yet one wrong
 * value in a nested item fails the whole questionnaire. The parse helper at the end turns such a
 * failure into undefined.
 */
import { z } from 'zod';

/**
 * The item schema takes any string as its type, so adding or removing a member here does not
 * change what parses.
 */
export enum QuestionnaireItemType {
  Attachment = 'attachment',
  Checkbox = 'checkbox',
  CheckboxGroup = 'checkbox-group',
  Date = 'date',
  Dropdown = 'dropdown',
  Email = 'email',
  Group = 'group',
  Heading = 'heading',
  Html = 'html',
  Integer = 'integer',
  Markdown = 'markdown',
  Phone = 'phone',
  RadioButton = 'radio-button',
  RepeatableGroup = 'repeatable-group',
  String = 'string',
  Time = 'time',
}

export enum EnableBehavior {
  All = 'all',
  Any = 'any',
}

/**
 * Checked strictly, unlike the item type: an operator outside this list fails the parse.
 */
export enum EnableWhenOperator {
  Equals = '=',
  Exists = 'exists',
  GreaterThan = '>',
  GreaterThanOrEquals = '>=',
  LessThan = '<',
  LessThanOrEquals = '<=',
  NotEquals = '!=',
}

/**
 * Only the code is required, so code that shows an option must cope with a missing display text.
 */
const CodingSchema = z.object({ code: z.string(), display: z.string().optional() });
const AnswerOptionsSchema = z.array(z.object({ valueCoding: CodingSchema }));

/** A question, a text or a group of them. A type that the app does not know is asked as a text. */
export const QuestionnaireItemSchema = z.object({
  linkId: z.string(),
  type: z.string().optional(),
  text: z.string().optional(),
  prefix: z.string().optional(),
  required: z.boolean().optional(),
  maxLength: z.number().optional(),
  constraint: z.array(z.object({ expression: z.string().optional(), human: z.string().optional() })).optional(),
  answerOption: AnswerOptionsSchema.optional(),
  optionGroups: z.array(z.object({ groupLabel: z.string(), answerOption: AnswerOptionsSchema })).optional(),
  enableWhen: z
    .array(
      z.object({ question: z.string(), operator: z.enum(EnableWhenOperator), answerCoding: CodingSchema.optional() }),
    )
    .optional(),
  enableBehavior: z.enum(EnableBehavior).optional(),
  initial: z.unknown().optional(),
  placeholder: z.string().optional(),
  showCharacterLimit: z.boolean().optional(),
  size: z.string().optional(),
  /** `${max}` and `${unit}` stand for those of `fileSize`, here and in `subValue`. */
  subText: z.string().optional(),
  subValue: z.object({ orientation: z.string().optional(), valueStrings: z.array(z.string()) }).optional(),
  allowedTypes: z.array(z.string()).optional(),
  fileSize: z.object({ max: z.number(), unit: z.string().optional() }).optional(),
  // The getter delays reading QuestionnaireItemSchema until the constant has been assigned. As a
  // plain property it would be read during its own initialisation and throw.
  get item() {
    return z.array(QuestionnaireItemSchema).optional();
  },
  minRepeats: z.number().optional(),
  maxRepeats: z.number().optional(),
  /** Of the dialog that adds an entry. */
  modalTitle: z.string().optional(),
  /** Labels the button that opens it. */
  action: z.string().optional(),
  /** Which answers an entry shows, in order; one of them heads it. */
  cardDisplay: z
    .object({
      headerField: z.string().optional(),
      fields: z.array(z.string()).optional(),
      labels: z.record(z.string(), z.string()).optional(),
    })
    .optional(),
});
export type QuestionnaireItem = z.infer<typeof QuestionnaireItemSchema>;

/**
 * Both fields are optional, so an empty object is a valid step.
 */
export const QuestionnaireStepSchema = z.object({
  name: z.string().optional(),
  item: z.array(QuestionnaireItemSchema).optional(),
});

export const QuestionnaireSchema = z.object({ questionnaire: z.array(QuestionnaireStepSchema) });
export type Questionnaire = z.infer<typeof QuestionnaireSchema>;

/**
 * A failed parse has no data, so undefined means that the value was invalid, and the reasons are
 * dropped. For example, { questionnaire: [] } comes back as an empty questionnaire, while null or
 * {} gives undefined.
 */
export function safeParseQuestionnaire(value: unknown): Questionnaire | undefined {
  return QuestionnaireSchema.safeParse(value).data;
}
