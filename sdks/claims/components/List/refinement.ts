/*
 * Builds the choices that a refine drawer offers: a radio group of periods and a group with two
 * sort orders. Each choice carries an action that takes a list, along with its label, its tracking
 * tag and whether it starts selected. `getDate` tells the actions how to date an item, so the same
 * groups can serve different kinds of lists.
 */
import { DateTime } from 'luxon';

import { Claims } from '@core/models';
import {
  dateEnd,
  dateRangeFilter,
  type DateValue,
  type FilterGroup,
  GroupType,
  last30DaysFilter,
  type Modifier,
  previousDateFilter,
  type SortGroup,
  SortOptions,
  sortWithDate,
} from '@core/utils';

import type { ClaimsContextValue } from '../../ClaimsContext';
import { CLAIMS_TAGS, ClaimsFeatures } from '../../contract';

const { ACTIONS } = CLAIMS_TAGS;

/**
 * Identifies a filter group independently of its label, which comes from the content.
 */
export enum GroupName {
  DATE = 'Date',
  MEMBER = 'Member',
  NETWORK = 'Network',
  PROVIDER = 'Provider',
  STATUS = 'Status',
}

export type RefineContext = Pick<ClaimsContextValue, 'content' | 'features'>;

export function getDateFilters<T>(
  { content, features }: RefineContext,
  getDate: (item: T) => DateValue,
  dateOption: Claims.ClaimsFilterByDateOption,
): FilterGroup<T> {
  const texts = content.refineClaimsPage;
  // An option without an id can't start selected, because undefined doesn't equal the required
  // `dateOption`. Year to date and past year are such options.
  const option = (label: string, action: Modifier<T>['action'], id?: Claims.ClaimsFilterByDateOption) => ({
    action,
    adobeTag: ACTIONS.FILTER_BY_DATE,
    isSelected: id === dateOption,
    label,
  });
  const months = (quantity: number) => (list: T[]) => previousDateFilter(list, { quantity, unit: 'months' }, getDate);
  // The widest period is the whole list, also for what has no date yet.
  const last24Months = (list: T[]) => {
    // The set holds the items themselves, so the filter must return the same objects. The second
    // pass keeps the list's own order: of an item from last month, an undated one and one three
    // years old, the first two remain.
    const dated = new Set(months(24)(list));
    return list.filter((item) => dated.has(item) || !getDate(item));
  };
  // The year is fixed when the group is built, not when a filter runs. Built in June 2024,
  // `thisYear` is January 1, 2024 and `lastYear` is January 1, 2023.
  const thisYear = DateTime.now().startOf('year');
  const lastYear = thisYear.minus({ years: 1 });

  const modifiers = [
    option(texts.last30Days, (list) => last30DaysFilter(list, getDate), Claims.ClaimsFilterByDateOption.LAST_30_DAYS),
    option(texts.last3Months, months(3), Claims.ClaimsFilterByDateOption.LAST_3_MONTHS),
    option(texts.last6Months, months(6), Claims.ClaimsFilterByDateOption.LAST_6_MONTHS),
    option(texts.last12Months, months(12), Claims.ClaimsFilterByDateOption.LAST_12_MONTHS),
    option(texts.last24Months, last24Months, Claims.ClaimsFilterByDateOption.LAST_24_MONTHS),
  ];
  if (features.isEnabled(ClaimsFeatures.CLAIMS_REFINE_ADDITIONAL_DATE_FILTERS)) {
    // The past year needs a bound on both sides: `dateRangeFilter` gets its start, and `dateEnd`
    // then gets its end.
    modifiers.push(
      option(texts.yearToDate, (list) => dateRangeFilter(list, getDate, thisYear)),
      option(texts.pastYear, (list) =>
        dateEnd(dateRangeFilter(list, getDate, lastYear), getDate, lastYear.endOf('year')),
      ),
    );
  }
  return { id: GroupName.DATE, label: texts.date, modifiers, type: GroupType.RADIO };
}

export function createSorters<T>(
  texts: Record<'mostRecent' | 'oldest' | 'sortBy', string>,
  getDate: (item: T) => DateValue,
): SortGroup<T>[] {
  // Sorts a copy, so the caller's array keeps its order even if the sort works in place.
  const by = (order: SortOptions) => (list: T[]) => sortWithDate([...list], getDate, order);
  const modifiers = [
    {
      action: by(SortOptions.DESCENDING),
      adobeTag: ACTIONS.FILTER_BY_MOST_RECENT,
      isSelected: true,
      label: texts.mostRecent,
    },
    { action: by(SortOptions.ASCENDING), adobeTag: ACTIONS.FILTER_BY_OLDEST, isSelected: false, label: texts.oldest },
  ];
  return [{ label: texts.sortBy, modifiers }];
}
