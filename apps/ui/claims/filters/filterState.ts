/*
 * Defines the filter state, its defaults and the helpers that change it. Each date is kept twice,
 * as a DateTime to compare and as a text to show, and changeDates writes both so that they agree.
 * The default range ends today, and the newest claims come first.
 */
import { formatDate } from '@microapps/ui';
import type { PlanNetwork } from '@models/lib/claims';
import type { Code } from '@models/lib/common';
import type { DateTime, DurationLikeObject } from 'luxon';

import { DEFAULT_MONTHS } from '../claim/useClaims';
import { getToday } from '../today';

/**
 * The key names feed PresetRange and PRESET_RANGES, so an entry added here extends both, in the
 * order written. Periods in months follow the calendar: six months before August 31 is the last
 * day of February.
 */
const ranges = {
  last30Days: { days: 30 },
  last90Days: { days: 90 },
  last6Months: { months: 6 },
  last12Months: { months: 12 },
  last24Months: { months: DEFAULT_MONTHS },
} satisfies Record<string, DurationLikeObject>;

export type PresetRange = keyof typeof ranges;
export const PRESET_RANGES = Object.keys(ranges) as PresetRange[];

export interface ClaimsFilterState {
  selectedClaimTypes: Code[];
  selectedStatuses: Code[];
  planNetworks: PlanNetwork[];
  selectedMember: string;
  selectedProvider: string;
  /** "custom" once a date has been changed by hand. */
  serviceDateRange: PresetRange | 'custom';
  startDate: DateTime;
  startDateText: string;
  endDate: DateTime;
  endDateText: string;
  /**
   * A value other than MOST_RECENT is read as oldest first, by the list and by the chips.
   */
  selectedSortBy: string;
  searchQuery: string;
}

export const MOST_RECENT = 'mostRecent';

/** The first day of a range that ends on the given one. */
export const calculateStartDate = (endDate: DateTime, range: PresetRange): DateTime => endDate.minus(ranges[range]);

const write = (date: DateTime) => formatDate(date, 'SHORT_WITH_LEADING_ZEROS');

/** A change of the dates, with their texts. */
export const changeDates = ({ endDate, startDate }: { endDate?: DateTime; startDate?: DateTime }) => ({
  ...(startDate && { startDate, startDateText: write(startDate) }),
  ...(endDate && { endDate, endDateText: write(endDate) }),
});

/**
 * Overrides come last and replace single fields. A startDate given alone leaves startDateText at
 * the default, so a caller that shows the text must give both.
 */
export function buildDefaultFilterState(overrides: Partial<ClaimsFilterState> = {}): ClaimsFilterState {
  const endDate = getToday();
  const startDate = calculateStartDate(endDate, 'last24Months');
  return {
    selectedClaimTypes: [],
    selectedStatuses: [],
    planNetworks: [],
    selectedMember: '',
    selectedProvider: '',
    serviceDateRange: 'last24Months',
    startDate,
    startDateText: write(startDate),
    endDate,
    endDateText: write(endDate),
    selectedSortBy: MOST_RECENT,
    searchQuery: '',
    ...overrides,
  };
}

/**
 * Compares by day with defaults built at the time of the call. The name of the range is not looked
 * at, so a custom range with the usual dates counts as unchanged.
 */
export function hasOtherDates({ endDate, startDate }: ClaimsFilterState): boolean {
  const usual = buildDefaultFilterState();
  return !startDate.hasSame(usual.startDate, 'day') || !endDate.hasSame(usual.endDate, 'day');
}

export const includesCode = (codes: readonly Code[], { code }: Code) => codes.some((other) => other.code === code);

/**
 * Compares the code strings and not the objects, so a copy of a chosen code also takes it out. The
 * result is a new array, and the one given stays as it was.
 */
export const toggledCode = (codes: readonly Code[], code: Code): Code[] =>
  includesCode(codes, code) ? codes.filter((other) => other.code !== code.code) : [...codes, code];
