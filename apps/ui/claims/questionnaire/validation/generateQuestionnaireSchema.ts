import { z } from 'zod';

import type { ConditionalField } from '../answers/visibility';
import { findTrigger } from '../model/normalizeQuestionnaire';
import type { Conditional, FieldType, NormalizedGroup } from '../model/types';
import { extractMessagesFromConstraints } from './constraints';
import { createFieldSchema } from './createFieldSchema';
import type { ValidationMessages } from './messages';

const DISPLAY_ONLY: FieldType[] = ['display', 'html', 'markdown'];
export const isDisplayOnlyField = (type: FieldType) => DISPLAY_ONLY.includes(type);

const extractGroupRequiredMessage = ({ fields }: NormalizedGroup) =>
  fields.map(({ validation }) => extractMessagesFromConstraints(validation).required).find(Boolean);

/** Each entry has been checked where it was written; here only their number counts. */
function createListSchema(group: NormalizedGroup, texts: ValidationMessages): z.ZodType {
  const error = extractGroupRequiredMessage(group) ?? texts.required;
  const entries = z.array(z.record(z.string(), z.unknown()), { error });
  if (group.minOccurs === 0) return entries.max(group.maxOccurs).nullish();
  return entries.min(group.minOccurs, { error });
}

/** The rule for each answer, by its question, and what each question's places depend on. */
export function generateQuestionnaireSchema(groups: readonly NormalizedGroup[], texts: ValidationMessages) {
  const shape: Record<string, z.ZodType> = {};
  const conditionalFields: ConditionalField[] = [];

  function addGroup(group: NormalizedGroup, above: Conditional[] = []): void {
    if (group.isRepeating) {
      shape[group.id] = createListSchema(group, texts);
      return;
    }
    const outer = [...above, group].filter(({ visibleWhen }) => visibleWhen);
    for (const field of group.fields) {
      const conditions = field.visibleWhen ? [...outer, field] : outer;
      if (!isDisplayOnlyField(field.type)) shape[field.id] = createFieldSchema(field, texts);
      conditionalFields.push({ conditions, fieldId: field.id });
    }
    for (const nested of group.nestedGroups ?? []) {
      // A nested group stands below the question that shows it, and goes with it.
      const trigger = findTrigger(group, nested);
      addGroup(nested, trigger ? [...outer, trigger] : outer);
    }
  }
  for (const group of groups) addGroup(group);
  return { conditionalFields, schema: z.object(shape) };
}
