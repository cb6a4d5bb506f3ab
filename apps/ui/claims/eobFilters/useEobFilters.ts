/*
 * Keeps two copies of the EOB filters: filterState, which the panel edits, and appliedState, which
 * changes on apply, search or reset. Choices therefore gather in the first until onFiltersApply
 * copies them over and closes the window. Opening the window goes the other way and puts the
 * applied state back into the panel. A search writes its query to both copies at once, without the
 * other pending choices.
 */
import { useMetrics } from '@microapps/runtime';
import { DateTime } from 'luxon';
import { useState } from 'react';

import { getToday } from '../today';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import {
  buildDefaultEobFilters,
  type EobDateRange,
  type EobFilterState,
  type EobSortOption,
  getDateRangeStart,
} from './filterEobs';

/** What the member sets in the panel, and the copy of it that the list follows. */
export function useEobFilters() {
  const { analyticsId } = useClaimsMicroappContext('eobFilters');
  const { trackAction } = useMetrics('eobFilters');
  const [filterState, setFilterState] = useState(buildDefaultEobFilters);
  const [appliedState, setAppliedState] = useState(filterState);
  const [isModalVisible, setIsModalVisible] = useState(false);
  // Merges into the latest state rather than the one of this render, so several changes in a row
  // don't overwrite each other.
  const change = (changes: Partial<EobFilterState>) => setFilterState((state) => ({ ...state, ...changes }));

  return {
    appliedState,
    filterState,
    isModalVisible,
    // Picking the current order again clears it and another one replaces it, so the list never
    // holds more than one.
    onClaimTypeToggle: (type: EobSortOption) =>
      setFilterState((state) => ({
        ...state,
        selectedClaimTypes: state.selectedClaimTypes.includes(type) ? [] : [type],
      })),
    onDateChange(which: 'end' | 'start', date: Date) {
      const day = DateTime.fromJSDate(date);
      if (!day.isValid) return;
      void trackAction(analyticsId`${which}-date-select`);
      // Widened to the whole day, so services on the first and the last day of the range are
      // included.
      const dates = which === 'start' ? { startDate: day.startOf('day') } : { endDate: day.endOf('day') };
      // The preset has to go, because applyEobFilters would otherwise use it and ignore the date
      // just picked.
      change({ ...dates, serviceDateRange: undefined });
    },
    onFiltersApply() {
      void trackAction(analyticsId`apply-filters-click`);
      setAppliedState(filterState);
      setIsModalVisible(false);
    },
    onMemberChange: (selectedMember: string) => change({ selectedMember }),
    onModalClose: () => setIsModalVisible(false),
    onModalOpen() {
      // What was chosen there before, but not applied, has been given up.
      setFilterState(appliedState);
      setIsModalVisible(true);
    },
    onProviderChange: (selectedProvider: string) => change({ selectedProvider }),
    /** Leaves the filters alone, also those that have been chosen but not applied. */
    onSearch(searchQuery: string) {
      change({ searchQuery });
      setAppliedState({ ...appliedState, searchQuery });
    },
    // The start date moves along so that the panel shows where the preset begins. The filter
    // itself works the start out again from the key.
    onServiceDateRangeChange: (serviceDateRange: EobDateRange) =>
      change({ serviceDateRange, startDate: getDateRangeStart(serviceDateRange, getToday()) }),
    // Takes effect on the list at once, without an apply. The search query is part of the
    // defaults, so it's emptied too.
    resetFilters() {
      void trackAction(analyticsId`reset-filters-click`);
      setFilterState(buildDefaultEobFilters());
      setAppliedState(buildDefaultEobFilters());
    },
  };
}

export type EobFiltersHook = ReturnType<typeof useEobFilters>;
