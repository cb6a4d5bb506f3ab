/*
 * Decides which fields of an entry are displayed and how an answer reads as text. Cards and table
 * share both, so an entry looks the same in either.
 */
import type { Answers } from '../answers/visibility';
import { collectFields } from '../model/normalizeQuestionnaire';
import type { NormalizedField, NormalizedGroup } from '../model/types';
import { isDisplayOnlyField } from '../validation/generateQuestionnaireSchema';

/** What is shown of an entry, the field that heads it first. */
export function getDisplayColumns(group: NormalizedGroup): NormalizedField[] {
  const { fields: ids, headerField, labels = {} } = group.cardDisplay ?? {};
  const isShown = ({ type }: NormalizedField) => !isDisplayOnlyField(type);
  // Without a list of ids from cardDisplay, the group's own fields are used in their order.
  if (!ids?.length) return group.fields.filter(isShown);

  const fields = new Map(collectFields(group).map((field) => [field.id, field]));
  // A header that is not listed goes in front: ids b and c with header a give a, b, c.
  const all = headerField && !ids.includes(headerField) ? [headerField, ...ids] : ids;
  // An id that matches no field of the group is dropped.
  return all
    .flatMap((id) => fields.get(id) ?? [])
    .filter(isShown)
    .map((field) => ({ ...field, label: labels[field.id] ?? field.label }));
}

export function formatCellValue(entry: Answers, { id, options }: NormalizedField): string {
  const value = entry[id];
  const text = typeof value === 'number' ? String(value) : value;
  // Numbers are already text by now, so 0 shows as "0" and not as a dash. Lists, booleans and
  // blanks give the dash.
  if (typeof text !== 'string' || !text) return '-';
  // A choice is stored by its value and shown by its label. Text that matches no option is shown
  // as it is.
  return options?.find((option) => option.value === text)?.label ?? text;
}

export interface EntryDisplayProps {
  /** The first one heads each entry. */
  columns: readonly NormalizedField[];
  entries: readonly Answers[];
  onEntryDelete: (index: number) => void;
}
