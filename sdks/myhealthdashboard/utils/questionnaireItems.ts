import { getFhirPathExpression, getItemControl, getPlanCode, ITEM_CONTROL_SYSTEM } from '@core/fhir';

import type { DashboardQuestionnaireItem } from '../services/questionnaires/types';

export type FlatItem = Omit<DashboardQuestionnaireItem, 'item'>;

/** The code that stands for an option in the form, in conditions and in what is saved. */
export const getValueCoding = getPlanCode;

/** The control of a choice. An answer cannot be saved without it. */
export function getChoiceType(item: Pick<DashboardQuestionnaireItem, 'extension' | 'linkId'>): string {
  const control = getItemControl(item);
  if (!control) {
    throw new Error(`Unexpected choice type; unable to find ${ITEM_CONTROL_SYSTEM} for item ${item.linkId}`);
  }
  return control;
}

function withCondition(item: DashboardQuestionnaireItem, expression: string): DashboardQuestionnaireItem {
  if (getFhirPathExpression(item)) return item;
  const condition = { valueExpression: { expression, language: 'text/fhirpath' } };
  return { ...item, extension: [...(item.extension ?? []), condition] };
}

/** Every item once, parents first. A group's condition holds for each of its items that has none of its own. */
export function flattenQuestionnaireItems(items: DashboardQuestionnaireItem[] = [], out: FlatItem[] = []): FlatItem[] {
  for (const { item: children, ...item } of items) {
    out.push(item);
    const expression = item.type === 'group' ? getFhirPathExpression(item) : undefined;
    flattenQuestionnaireItems(expression ? children?.map((child) => withCondition(child, expression)) : children, out);
  }
  return out;
}

/** The questions with these ids, each with all that belongs to it, in their groups. */
export const pickQuestions = (
  items: DashboardQuestionnaireItem[],
  linkIds: ReadonlySet<string>,
): DashboardQuestionnaireItem[] =>
  items.flatMap((item) => {
    if (item.type !== 'group') {
      return flattenQuestionnaireItems([item]).some(({ linkId }) => linkIds.has(linkId)) ? [item] : [];
    }
    const children = pickQuestions(item.item ?? [], linkIds);
    return children.length > 0 ? [{ ...item, item: children }] : [];
  });
