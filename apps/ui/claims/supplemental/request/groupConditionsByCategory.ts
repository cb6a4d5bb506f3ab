/*
 * Turns the ticked check boxes into categories of display names for a claim request. A field gives
 * one category, or one for each of its option groups, and those left without a display name are
 * dropped at the end.
 */
import type { NormalizedField } from '../../questionnaire/model/types';
import type { QuestionnaireResult } from '../../questionnaire/useQuestionnaireForm';

/**
 * A value that no option has, or whose option has an empty label, is shown as it is.
 */
export function getDisplayNameForValue(value: string, field: NormalizedField | undefined): string {
  const options = [...(field?.options ?? []), ...(field?.optionGroups ?? []).flatMap((group) => group.options)];
  return options.find((option) => option.value === value && option.label)?.label ?? value;
}

/** What the member chose in the lists of check boxes, under the heading of each choice. */
export function groupConditionsByCategory({ normalizedQuestionnaire, values }: QuestionnaireResult) {
  return normalizedQuestionnaire.allFields
    .filter(({ controlType }) => controlType === 'checkboxGroup')
    .flatMap((field) => {
      const answer = values[field.id];
      const chosen = Array.isArray(answer) ? answer.filter((value) => typeof value === 'string') : [];
      if (!field.optionGroups) {
        return { category: field.label, displays: chosen.map((value) => getDisplayNameForValue(value, field)) };
      }
      // Going through the options keeps the form's order, whatever the order of ticking. A chosen
      // value that is in no group is left out.
      return field.optionGroups.map(({ groupLabel, options }) => ({
        category: groupLabel,
        displays: options.filter(({ value }) => chosen.includes(value)).map(({ label }) => label),
      }));
    })
    .map(({ category, displays }) => ({
      category,
      subCategory: { coding: displays.filter(Boolean).map((display) => ({ display })) },
    }))
    .filter(({ subCategory }) => subCategory.coding.length > 0);
}
