/*
 * Turns the loaded letters and the page texts into radio groups for date, type, member and plan.
 * Each choice pairs a label with a function that narrows a list, so the filter state can run the
 * selected ones without knowing what a letter is.
 */
import { formatLabel } from '@core/format';
import { type FilterGroup, GroupType, previousDateFilter, stringMatchingFilter } from '@core/utils';

import type { DocumentsContent } from '../../content';
import type { Letter } from '../../contract';

type Choice<T> = [label: string, action: (list: T[]) => T[]];

const PERIODS_IN_MONTHS = [3, 6, 12, 24];

/** The groups of the filter drawer. One is left out when all letters are alike in it. */
export function createLetterFilters<T extends Letter>(letters: T[], content: DocumentsContent): FilterGroup<T>[] {
  const texts = content.notificationsFilter;

  // The entry for everything comes first, starts selected and hands the list back untouched.
  const group = (id: string, label: string, all: string, choices: Choice<T>[]) => ({
    id,
    label,
    type: GroupType.RADIO,
    modifiers: [
      { action: (list: T[]) => list, isSelected: true, label: all },
      ...choices.map(([choice, action]) => ({ action, isSelected: false, label: choice })),
    ],
  });

  // The set drops repeats and keeps first-seen order: A, B, A gives the choices A and B.
  const valuesOf = (read: (letter: T) => string): Choice<T>[] =>
    [...new Set(letters.map(read))].map((value) => [value, (list) => stringMatchingFilter(list, value, read)]);

  const periods: Choice<T>[] = PERIODS_IN_MONTHS.map((months) => [
    formatLabel(texts.lastMonths, { months }),
    (list) => previousDateFilter(list, { quantity: months, unit: 'months' }, ({ letterDate }) => letterDate),
  ]);
  // A type without a text of its own is shown by its raw value.
  const types = valuesOf(({ letterType }) => content.letters.letterTypes[letterType] ?? letterType);

  // One distinct value makes two modifiers, so its group is dropped; the date group has five and
  // stays.
  return [
    group('date', texts.dateRange, texts.allDates, periods),
    group('type', texts.notificationType, texts.allTypes, types),
    group(
      'member',
      texts.member,
      texts.allMembers,
      valuesOf(({ mbrFullName }) => mbrFullName),
    ),
    group(
      'plan',
      texts.planType,
      texts.allPlans,
      valuesOf(({ product }) => product),
    ),
  ].filter(({ modifiers }) => modifiers.length > 2);
}
