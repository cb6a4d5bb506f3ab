import { useMetrics } from '@microapps/runtime';
import { createDateTime } from '@microapps/ui';
import { DateTime } from 'luxon';
import { useState } from 'react';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import {
  buildDefaultEobFilters,
  type EobDateRange,
  type EobFilterState,
  type EobSortOption,
  getDateRangeStart,
} from './filterEobs';

/** What the member has set in the panel. The list follows once it is applied. */
export function useEobFilters() {
  const { analyticsId } = useClaimsMicroappContext('eobFilters');
  const { trackAction } = useMetrics('eobFilters');
  const [filterState, setFilterState] = useState(buildDefaultEobFilters);
  const [isModalVisible, setIsModalVisible] = useState(false);
  const change = (changes: Partial<EobFilterState>) => setFilterState((state) => ({ ...state, ...changes }));

  return {
    filterState,
    isModalVisible,
    onClaimTypeToggle: (type: EobSortOption) =>
      setFilterState((state) => ({
        ...state,
        selectedClaimTypes: state.selectedClaimTypes.includes(type) ? [] : [type],
      })),
    onDateChange(which: 'end' | 'start', date: Date) {
      const day = DateTime.fromJSDate(date);
      if (!day.isValid) return;
      void trackAction(analyticsId`${which}-date-select`);
      const dates = which === 'start' ? { startDate: day.startOf('day') } : { endDate: day.endOf('day') };
      change({ ...dates, serviceDateRange: undefined });
    },
    onFiltersApply() {
      void trackAction(analyticsId`apply-filters-click`);
      setIsModalVisible(false);
    },
    onMemberChange: (selectedMember: string) => change({ selectedMember }),
    onModalClose: () => setIsModalVisible(false),
    onModalOpen: () => setIsModalVisible(true),
    onProviderChange: (selectedProvider: string) => change({ selectedProvider }),
    onServiceDateRangeChange: (serviceDateRange: EobDateRange) =>
      change({ serviceDateRange, startDate: getDateRangeStart(serviceDateRange, createDateTime().startOf('day')) }),
    resetFilters() {
      void trackAction(analyticsId`reset-filters-click`);
      setFilterState(buildDefaultEobFilters());
    },
    setSearchQuery: (searchQuery: string) => change({ searchQuery }),
  };
}

export type EobFiltersHook = ReturnType<typeof useEobFilters>;
