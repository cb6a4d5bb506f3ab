/*
 * Holds the filter state of the EOB list, its defaults, and the pure functions that apply it.
 * applyEobFilters runs the list through search, member, provider, sorting and dates in turn, so an
 * EOB has to pass each filter to stay. Sorting can come before the dates because filtering keeps
 * the order. Most filters look at the claims inside an EOB, and one matching claim keeps the whole
 * EOB.
 */
import { createDateTime } from '@microapps/ui';
import type { EobClaim, EobSummary } from '@models/lib/claims';
import type { DateTime } from 'luxon';

import { matchesSearch } from '@core/format';
import { consoleLog } from '@core/utils';

import { getClaimID } from '../claim/claimRecord';
import { isChosenPatient } from '../claim/patientChoice';
import { getPatient, getProviderName, toNameKey } from '../eob/eobRecords';
import { getToday } from '../today';

export const EOB_SORT_OPTIONS = ['MOST_RECENT', 'OLDEST'] as const;
export type EobSortOption = (typeof EOB_SORT_OPTIONS)[number];

export const EOB_DATE_RANGE_PRESETS = [
  { key: 'last3Months', months: 3 },
  { key: 'last6Months', months: 6 },
  { key: 'last12Months', months: 12 },
  { key: 'last24Months', months: 24 },
] as const;
export type EobDateRange = (typeof EOB_DATE_RANGE_PRESETS)[number]['key'];

const DEFAULT_MONTHS = 24;

export interface EobFilterState {
  endDate: DateTime;
  searchQuery: string;
  /** At most one; without it the EOBs keep their order. */
  selectedClaimTypes: readonly EobSortOption[];
  selectedMember: string;
  selectedProvider: string;
  /** Without a preset the two dates count. */
  serviceDateRange?: EobDateRange;
  startDate: DateTime;
}

/**
 * A function rather than a constant, so that today is read anew at each call. It names no preset,
 * so the two dates are what filters at first.
 */
export const buildDefaultEobFilters = (): EobFilterState => ({
  endDate: getToday(),
  searchQuery: '',
  selectedClaimTypes: [],
  selectedMember: '',
  selectedProvider: '',
  startDate: getToday().minus({ months: DEFAULT_MONTHS }),
});

type Eobs = readonly EobSummary[];

/**
 * A missing claim list counts as empty, so such an EOB is dropped. Different filters may be met by
 * different claims of the same EOB.
 */
const someClaim = (eobs: Eobs, matches: (claim: EobClaim) => boolean): Eobs =>
  eobs.filter(({ claim = [] }) => claim.some(matches));

function applySearchFilter(eobs: Eobs, query: string): Eobs {
  // A query of nothing but spaces filters nothing.
  if (!query.trim()) return eobs;
  const matches = (text: string) => matchesSearch(text, query);
  return eobs.filter(
    ({ claim = [], patient }) =>
      matches(patient?.name ?? '') || claim.some((each) => matches(getClaimID(each)) || matches(getProviderName(each))),
  );
}

/**
 * Called even when no member is chosen, so isChosenPatient also decides what the empty value
 * means.
 */
const applyMemberFilter = (eobs: Eobs, member: string): Eobs =>
  eobs.filter((eob) => isChosenPatient(member, getPatient(eob)));

/**
 * Both names go through toNameKey, so spellings that share a key count as the same provider.
 */
const applyProviderFilter = (eobs: Eobs, provider: string): Eobs =>
  provider ? someClaim(eobs, (claim) => toNameKey(getProviderName(claim)) === toNameKey(provider)) : eobs;

/** EOBs without a date come last, whichever the order. */
function applyClaimTypeSorting(eobs: Eobs, [type]: readonly EobSortOption[]): Eobs {
  if (!type) return eobs;
  const direction = type === 'OLDEST' ? 1 : -1;
  // Sorts a copy, since sort works in place and would reorder the caller's list. With a date on
  // both sides the strings are compared. If just a lacks one, the result is 1 - 0 = 1 and a goes
  // behind b. If both lack one it is 0 and they keep their order.
  return [...eobs].sort((a, b) =>
    a.created && b.created ? direction * a.created.localeCompare(b.created) : Number(!a.created) - Number(!b.created),
  );
}

/**
 * Counts in calendar months, and Luxon falls back to the last day of a shorter month: last6Months
 * from 31 August starts on the last day of February.
 */
export const getDateRangeStart = (range: EobDateRange, from: DateTime): DateTime =>
  from.minus({ months: EOB_DATE_RANGE_PRESETS.find(({ key }) => key === range)?.months });

/** Keeps what has a service that started in the period. */
function applyServiceDateRangeFilter(eobs: Eobs, range: EobDateRange): Eobs {
  const end = getToday();
  const start = getDateRangeStart(range, end);
  // Looks at the start of the service alone, with both ends of the period included. A claim
  // without a start date never matches.
  return someClaim(eobs, ({ billablePeriod }) => {
    const date = billablePeriod.start && createDateTime(billablePeriod.start);
    return Boolean(date && date >= start && date <= end);
  });
}

/** Keeps what has a service on any day of the range. */
function applyCustomDateRangeFilter(eobs: Eobs, start: DateTime, end: DateTime): Eobs {
  // An unusable range, here or in the next check, leaves the list unfiltered instead of emptying
  // it.
  if (!start.isValid || !end.isValid) return eobs;
  if (start > end) {
    consoleLog.warn('Invalid date range: start date is after end date');
    return eobs;
  }
  // Keeps a claim whose period overlaps the range. For 10 to 20 March, a service from 5 to 12
  // March stays: the 5th is not after the 20th, and the end of the 12th is not before the 10th.
  // Without an end date the service counts as a single day, and endOf('day') lets its last day
  // count in full.
  return someClaim(eobs, ({ billablePeriod: { end: last, start: first } }) =>
    Boolean(first && createDateTime(first) <= end && createDateTime(last ?? first).endOf('day') >= start),
  );
}

export function applyEobFilters(eobs: Eobs, state: EobFilterState): Eobs {
  const found = applySearchFilter(eobs, state.searchQuery);
  const chosen = applyProviderFilter(applyMemberFilter(found, state.selectedMember), state.selectedProvider);
  const sorted = applyClaimTypeSorting(chosen, state.selectedClaimTypes);
  // A preset wins over the two dates, so whoever sets a date by hand has to clear the preset for
  // it to count.
  return state.serviceDateRange
    ? applyServiceDateRangeFilter(sorted, state.serviceDateRange)
    : applyCustomDateRangeFilter(sorted, state.startDate, state.endDate);
}
