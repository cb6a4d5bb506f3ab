/*
 * Builds the zod rule for one question's answer in layers: a base schema for the kind of field,
 * then the author's constraints, then the format of a standard type, then the care-date check. The
 * base schema alone decides whether an answer is missing, since the constraint and format layers
 * let null, undefined and empty text pass.
 */
import { z } from 'zod';

import type { NormalizedField } from '../model/types';
import {
  applyCareDate,
  applyConstraints,
  applyStandardTypeValidation,
  extractMessagesFromConstraints,
} from './constraints';
import type { ValidationMessages } from './messages';

const FileRecordSchema = z.object({
  name: z.string(),
  size: z.number(),
  type: z.string(),
  uri: z.string().optional(),
});

/** The kind of answer that a field has, and whether there is one. */
function createBaseSchema({ type, validation }: NormalizedField, texts: ValidationMessages): z.ZodType {
  const { required } = validation;
  const messages = extractMessagesFromConstraints(validation);
  const error = messages.required ?? texts.required;
  switch (type) {
    case 'attachment':
      return required ? z.array(FileRecordSchema, { error }).min(1, { error }) : z.array(FileRecordSchema).nullish();
    case 'checkbox':
      return required ? z.literal(true, { error }) : z.boolean().nullish();
    case 'checkboxGroup':
      return required ? z.array(z.string(), { error }).min(1, { error }) : z.array(z.string()).nullish();
    case 'number':
      // Typed text is let through as it is: '12' passes here and has its digits tested later by
      // the standard 'number' format.
      return required ? z.union([z.number(), z.string().min(1, error)], error) : z.number().or(z.string()).nullish();
    default:
      return required ? z.string({ error }).refine((text) => text.trim() !== '', { error }) : z.string().nullish();
  }
}

export function createFieldSchema(field: NormalizedField, texts: ValidationMessages): z.ZodType {
  const rule = applyConstraints(createBaseSchema(field, texts), field.validation, texts);
  return applyCareDate(applyStandardTypeValidation(rule, field.type, texts), field.id, texts);
}
