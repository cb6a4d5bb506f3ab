/*
 * Converts the nested items of a questionnaire into steps, groups and fields. Each top-level item
 * of a step becomes a group, and groups further down are either folded into their parent or kept
 * as nested groups. From that tree come two flat views: fieldIds per step, in screen order, and
 * allFields for the whole form, without duplicates.
 */
import { type Questionnaire, type QuestionnaireItem, QuestionnaireItemType } from '@models/lib/common';

import { extractVisibilityConditions, normalizeField } from './normalizeField';
import type { NormalizedField, NormalizedGroup, NormalizedQuestionnaire, NormalizedStep } from './types';

const isGroup = ({ type }: QuestionnaireItem) => type === QuestionnaireItemType.Group;

/** A group inside another one stays a group only if it comes and goes. */
function normalizeChildren(items: QuestionnaireItem[] = [], keepsGroups = false) {
  const fields: NormalizedField[] = [];
  const nestedGroups: NormalizedGroup[] = [];
  for (const item of items) {
    // The group's own children are settled first, so what is folded in below is already flat.
    const group = isGroup(item) ? normalizeGroup(item) : undefined;
    if (!group) fields.push(normalizeField(item));
    else if (keepsGroups || group.visibleWhen) nestedGroups.push(group);
    else {
      // If "plain" holds the field "name" and the conditional group "job", then "name" joins the
      // parent's fields and "job" its nested groups.
      fields.push(...group.fields);
      nestedGroups.push(...(group.nestedGroups ?? []));
    }
  }
  return { fields, nestedGroups: nestedGroups.length > 0 ? nestedGroups : undefined };
}

function normalizeGroup(item: QuestionnaireItem): NormalizedGroup {
  return {
    ...normalizeChildren(item.item),
    enableBehavior: item.enableBehavior,
    helpText: item.subText,
    id: item.linkId,
    isRepeating: false,
    maxOccurs: 1,
    minOccurs: 0,
    title: item.text ?? '',
    visibleWhen: extractVisibilityConditions(item),
  };
}

const DEFAULT_MAX_OCCURS = 10;

/**
 * Passing true keeps each group inside an entry apart, even one without conditions.
 */
function normalizeRepeatableGroup(item: QuestionnaireItem): NormalizedGroup {
  return {
    ...normalizeChildren(item.item, true),
    action: item.action,
    cardDisplay: item.cardDisplay,
    helpText: item.subText,
    id: item.linkId,
    isRepeating: true,
    maxOccurs: item.maxRepeats ?? DEFAULT_MAX_OCCURS,
    minOccurs: item.minRepeats ?? 0,
    modalTitle: item.modalTitle,
    title: item.text ?? '',
  };
}

/**
 * Gives a lone question a group of its own, so that a step holds nothing but groups. Its
 * conditions stay on the field.
 */
const wrapField = (item: QuestionnaireItem): NormalizedGroup => ({
  fields: [normalizeField(item)],
  id: `${item.linkId}_wrapper`,
  isRepeating: false,
  maxOccurs: 1,
  minOccurs: 0,
  title: '',
});

/** The field whose answer shows a nested group, which then stands below that field. */
export const findTrigger = ({ fields }: NormalizedGroup, { visibleWhen }: NormalizedGroup) =>
  fields.find(({ id }) => visibleWhen?.some(({ question }) => question === id));

/**
 * Without a field this returns the groups that no field here triggers, since findTrigger gives
 * undefined for them. Fields are compared by identity, so pass the object from group.fields, not a
 * copy.
 */
export const findDependentGroups = (group: NormalizedGroup, field?: NormalizedField): NormalizedGroup[] =>
  group.nestedGroups?.filter((nested) => findTrigger(group, nested) === field) ?? [];

/**
 * Must follow the order in which RegularGroupContent renders. With fields "works", "name" and
 * "last", and "hours" in a group triggered by "works", the result is works, hours, name, last.
 */
function collectFieldIds(group: NormalizedGroup): string[] {
  if (group.isRepeating) return [group.id];
  const below = (field?: NormalizedField) => findDependentGroups(group, field).flatMap(collectFieldIds);
  return [...group.fields.flatMap((field) => [field.id, ...below(field)]), ...below()];
}

function normalizeStep(
  { item = [], name = '' }: Questionnaire['questionnaire'][number],
  order: number,
): NormalizedStep {
  const groups = item.map((each) => {
    if (each.type === QuestionnaireItemType.RepeatableGroup) return normalizeRepeatableGroup(each);
    return isGroup(each) ? normalizeGroup(each) : wrapField(each);
  });
  return { fieldIds: groups.flatMap(collectFieldIds), groups, id: `step_${order}`, order, title: name };
}

/**
 * Lists a group's own fields before all nested ones, so this is not the screen order. Unlike
 * collectFieldIds, it also goes into repeating groups.
 */
export const collectFields = ({ fields, nestedGroups = [] }: NormalizedGroup): NormalizedField[] => [
  ...fields,
  ...nestedGroups.flatMap(collectFields),
];

/**
 * For an id that occurs twice, the Map keeps the position of the first field and the object of the
 * last.
 */
export function normalizeQuestionnaire({ questionnaire }: Questionnaire): NormalizedQuestionnaire {
  const steps = questionnaire.map(normalizeStep);
  const fields = steps.flatMap(({ groups }) => groups.flatMap(collectFields));
  return {
    // A question can stand below each of two answers. It still has one answer.
    allFields: [...new Map(fields.map((field) => [field.id, field])).values()],
    id: 'questionnaire-form',
    steps,
  };
}

export const findFieldById = ({ allFields }: NormalizedQuestionnaire, id: string) =>
  allFields.find((field) => field.id === id);
