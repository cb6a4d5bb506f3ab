/*
 * Turns the applied filters into chips, and works out what to change when one is closed. A chip
 * carries its type and the text shown, but no code, so withoutFilter finds the codes again by
 * turning each selected one into text and comparing. Both functions therefore need the same
 * FilterOptions: a text made from other content would match nothing.
 */
import { buildDefaultFilterState, type ClaimsFilterState, hasOtherDates, MOST_RECENT } from './filterState';
import type { FilterOptions } from './useFilterOptions';

export interface AppliedFilter {
  type: 'claimType' | 'dateRange' | 'member' | 'planNetwork' | 'provider' | 'search' | 'sortBy' | 'status';
  value: string;
  label: string;
}

/** A chip for each filter that changes the list. */
export function buildAppliedFilters(
  state: ClaimsFilterState | undefined,
  { getClaimStatusConfig, getClaimTypeConfig, getPlanNetworkConfig }: FilterOptions,
  oldestFirst: string,
): AppliedFilter[] {
  if (!state) return [];
  // Gives an array of one chip or of none, so a blank text adds nothing once spread. A search of
  // three spaces is trimmed to an empty text and gets no chip.
  const chip = (type: AppliedFilter['type'], text: string) => (text ? [{ label: text, type, value: text }] : []);
  return [
    ...chip('search', state.searchQuery.trim()),
    ...state.selectedClaimTypes.flatMap((type) => chip('claimType', getClaimTypeConfig(type).text)),
    ...state.selectedStatuses.flatMap((status) => chip('status', getClaimStatusConfig(status).text)),
    ...state.planNetworks.flatMap((network) => chip('planNetwork', getPlanNetworkConfig(network).text)),
    ...chip('member', state.selectedMember),
    ...chip('provider', state.selectedProvider),
    ...(hasOtherDates(state) ? chip('dateRange', `${state.startDateText} – ${state.endDateText}`) : []),
    ...(state.selectedSortBy === MOST_RECENT ? [] : chip('sortBy', oldestFirst)),
  ];
}

/** What a state changes to when the chip is closed. */
export function withoutFilter(
  state: ClaimsFilterState,
  { type, value }: AppliedFilter,
  { getClaimStatusConfig, getClaimTypeConfig, getPlanNetworkConfig }: FilterOptions,
): Partial<ClaimsFilterState> {
  switch (type) {
    case 'claimType':
      return { selectedClaimTypes: state.selectedClaimTypes.filter((one) => getClaimTypeConfig(one).text !== value) };
    case 'status':
      // Codes that share a text go together: if PENDING and IN_REVIEW both read "Pending", closing
      // that chip drops both.
      return { selectedStatuses: state.selectedStatuses.filter((one) => getClaimStatusConfig(one).text !== value) };
    case 'planNetwork':
      return { planNetworks: state.planNetworks.filter((one) => getPlanNetworkConfig(one).text !== value) };
    case 'dateRange': {
      // The five date fields go back together, since the texts and the name of the range must
      // agree with the dates. The defaults are built anew, so they count from the current day.
      const { endDate, endDateText, serviceDateRange, startDate, startDateText } = buildDefaultFilterState();
      return { endDate, endDateText, serviceDateRange, startDate, startDateText };
    }
    case 'member':
      return { selectedMember: '' };
    case 'provider':
      return { selectedProvider: '' };
    case 'search':
      return { searchQuery: '' };
    case 'sortBy':
      return { selectedSortBy: MOST_RECENT };
  }
}
