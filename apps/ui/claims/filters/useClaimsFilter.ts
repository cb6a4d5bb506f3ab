/*
 * Keeps two filter states: a draft that the controls edit, and an applied one from which the chips
 * are built. A choice changes the draft alone until applyFilters copies it over, while
 * resetFilters and removeFilter act on both. An undefined applied state means that no filter is in
 * force, so the draft can show the defaults before anything has been applied.
 */
import type { ClaimType, PlanNetwork } from '@models/lib/claims';
import type { Code } from '@models/lib/common';
import type { DateTime } from 'luxon';
import { useMemo, useState } from 'react';

import { type AppliedFilter, buildAppliedFilters, withoutFilter } from './appliedFilters';
import {
  buildDefaultFilterState,
  calculateStartDate,
  changeDates,
  type ClaimsFilterState,
  type PresetRange,
  toggledCode,
} from './filterState';
import { useFilterOptions } from './useFilterOptions';

interface ClaimsFilterOptions {
  /** What the list starts with, if anything. */
  initialState?: ClaimsFilterState;
  oldestFirst: string;
  /** The type that the list was opened for. It stays when its chip is closed. */
  routeType?: ClaimType;
}

/** The panel's draft, and the copy of it that the list follows. */
export function useClaimsFilter({ initialState, oldestFirst, routeType }: ClaimsFilterOptions) {
  const options = useFilterOptions();
  // Both states take initialState on the first render only; a later change of that prop is not
  // picked up.
  const [filterState, setFilterState] = useState(() => initialState ?? buildDefaultFilterState());
  const [appliedState, setAppliedState] = useState(initialState);
  const [isOpen, setIsOpen] = useState(false);

  // The actions change state through updater functions and do not read filterState, so the empty
  // dependency list cannot leave them with an old draft. They keep their identity between renders.
  const actions = useMemo(() => {
    const change = (changes: Partial<ClaimsFilterState>) => setFilterState((state) => ({ ...state, ...changes }));
    return {
      handleClaimTypeToggle: (type: Code) =>
        setFilterState((state) => ({ ...state, selectedClaimTypes: toggledCode(state.selectedClaimTypes, type) })),
      // changeDates adds no fields for a date that is not given, so a new start leaves the end and
      // its text alone.
      handleDateChange: (dates: { endDate?: DateTime; startDate?: DateTime }) =>
        change({ ...changeDates(dates), serviceDateRange: 'custom' }),
      // Counts back from the end in the draft, which need not be today. Only the start moves.
      handleServiceDateRangeChange: (range: PresetRange) =>
        setFilterState((state) => ({
          ...state,
          ...changeDates({ startDate: calculateStartDate(state.endDate, range) }),
          serviceDateRange: range,
        })),
      handleStatusToggle: (status: Code) =>
        setFilterState((state) => ({ ...state, selectedStatuses: toggledCode(state.selectedStatuses, status) })),
      setMember: (selectedMember: string) => change({ selectedMember }),
      setPlanNetworks: (planNetworks: PlanNetwork[]) => change({ planNetworks }),
      setProvider: (selectedProvider: string) => change({ selectedProvider }),
      setSearchQuery: (searchQuery: string) => change({ searchQuery }),
      setSortBy: (selectedSortBy: string) => change({ selectedSortBy }),
      togglePanel: () => setIsOpen((open) => !open),
    };
  }, []);

  /** On a phone this closes the panel. */
  function applyFilters({ closeOnMobile = true } = {}) {
    // Copies the draft of the current render. A change made earlier in the same event handler is
    // not in it yet.
    setAppliedState(filterState);
    if (closeOnMobile) setIsOpen(false);
  }

  function resetFilters() {
    setFilterState(buildDefaultFilterState());
    // Set to undefined and not to the defaults, so filterClaims returns the full list in its given
    // order and no chips are left.
    setAppliedState(undefined);
  }

  function removeFilter(filter: AppliedFilter) {
    // Runs on the draft and on the applied state separately, so edits that are not applied yet
    // stay in the draft and do not reach the list. With a routeType, closing a claim type chip
    // sets the choice to that one type.
    const remove = (state: ClaimsFilterState): ClaimsFilterState => ({
      ...state,
      ...(filter.type === 'claimType' && routeType
        ? { selectedClaimTypes: [{ code: routeType }] }
        : withoutFilter(state, filter, options)),
    });
    setFilterState(remove);
    setAppliedState((state) => state && remove(state));
  }

  const appliedFilters = useMemo(
    () => buildAppliedFilters(appliedState, options, oldestFirst),
    [appliedState, oldestFirst, options],
  );
  return { ...actions, appliedFilters, appliedState, applyFilters, filterState, isOpen, removeFilter, resetFilters };
}

export type ClaimsFilterHook = ReturnType<typeof useClaimsFilter>;
