/*
 * Builds the single radio group that limits notices by age, with choices of three, six and twelve
 * months. Each choice carries its own filter function, which the refined list runs when it is
 * selected.
 */
import { type FilterGroup, GroupType, previousDateFilter } from '@core/utils';

import type { DocumentsContent } from '../../content';
import type { MemberNotice } from '../../contract';

/** No period is chosen at first, so the list starts with every notice. */
export function getDateFilters(content: DocumentsContent['noticesFilter']): FilterGroup<MemberNotice> {
  const periods = [
    { label: content.threeMonths, quantity: 3 },
    { label: content.sixMonths, quantity: 6 },
    { label: content.twelveMonths, quantity: 12 },
  ];
  return {
    id: 'date',
    label: content.title,
    type: GroupType.RADIO,
    modifiers: periods.map(({ label, quantity }) => ({
      // The six-month choice, for example, passes a quantity of 6 and compares by the notice's
      // date.
      action: (notices) => previousDateFilter(notices, { quantity, unit: 'months' }, ({ date }) => date),
      isSelected: false,
      label,
    })),
  };
}
