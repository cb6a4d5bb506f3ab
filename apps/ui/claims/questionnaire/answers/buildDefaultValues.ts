import type { FieldType, NormalizedField } from '../model/types';
import { isDisplayOnlyField } from '../validation/generateQuestionnaireSchema';
import { rewriteDate, rewriteTime } from './dateTime';
import type { Answers } from './visibility';

const INITIAL_VALUES: Partial<Record<FieldType, unknown>> = { attachment: [], checkbox: false, checkboxGroup: [] };

/** A date or a time that the form begins with, as a member would enter it. */
const WRITERS: Partial<Record<FieldType, (initial: unknown) => string | undefined>> = {
  date: rewriteDate,
  time: rewriteTime,
};

/** What the form starts with. */
export const buildDefaultValues = (fields: readonly NormalizedField[]): Answers =>
  Object.fromEntries(
    fields
      .filter(({ type }) => !isDisplayOnlyField(type))
      .map(({ defaultValue, id, type }) => [
        id,
        defaultValue === undefined ? (INITIAL_VALUES[type] ?? '') : (WRITERS[type]?.(defaultValue) ?? defaultValue),
      ]),
  );
