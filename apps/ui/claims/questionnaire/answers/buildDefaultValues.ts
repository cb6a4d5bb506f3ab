import type { FieldType, NormalizedField } from '../model/types';
import { isDisplayOnlyField } from '../validation/generateQuestionnaireSchema';
import type { Answers } from './visibility';

const INITIAL_VALUES: Partial<Record<FieldType, unknown>> = { attachment: [], checkbox: false, checkboxGroup: [] };

/** What the form starts with. */
export const buildDefaultValues = (fields: readonly NormalizedField[]): Answers =>
  Object.fromEntries(
    fields
      .filter(({ type }) => !isDisplayOnlyField(type))
      .map(({ defaultValue, id, type }) => [
        id,
        defaultValue === undefined ? (INITIAL_VALUES[type] ?? '') : defaultValue,
      ]),
  );
