/*
 * Turns the filter state into the sorter and filter groups of the kit's panel, and turns the
 * panel's events back into calls on the filters hook. The ids link the two directions: each group
 * and option gets an id here, and the handlers find out by that id what was chosen. The handlers
 * also record an analytics action before they pass the choice on. Nothing is stored here, so what
 * shows as selected follows from filterState.
 */
import { type IdTag, useMetrics } from '@microapps/runtime';
import type { FilterGroup, FilterItem, SorterGroup } from '@microapps/ui';
import { ClaimType } from '@models/lib/claims';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { EOB_DATE_RANGE_PRESETS, EOB_SORT_OPTIONS } from './filterEobs';
import type { EobFiltersHook } from './useEobFilters';

/** A member or a provider to choose. */
export interface EobChoice {
  label: string;
  /**
   * Compared with the state to mark the selected entry, and handed back as the id when chosen. It
   * mustn't be empty, because the empty value stands for all.
   */
  value: string;
}

interface EobFilterGroupsInput {
  analyticsId: IdTag;
  /**
   * Chiropractic EOBs get no provider group.
   */
  eobType: ClaimType;
  filters: EobFiltersHook;
  memberNames: readonly EobChoice[];
  serviceFrom: readonly EobChoice[];
  /** Shows the newest first as chosen while nothing is. */
  useDefaultSelection?: boolean;
}

/** After the choice of all, which is the empty one. */
const toFilters = (all: string, choices: readonly EobChoice[], selected: string): FilterItem[] =>
  [{ label: all, value: '' }, ...choices].map(({ label, value }) => ({
    id: value,
    label,
    selected: value === selected,
    value,
  }));

/**
 * This is last24Months, the same span as the default dates, so the untouched state shows it as
 * selected. It depends on the order of the presets, with the longest at the end.
 */
const LAST_PRESET = EOB_DATE_RANGE_PRESETS.at(-1)?.key;

/** The filters as the kit's panel takes them. */
export function useEobFilterGroups({
  analyticsId,
  eobType,
  filters,
  memberNames,
  serviceFrom,
  useDefaultSelection = false,
}: EobFilterGroupsInput) {
  const { content } = useClaimsMicroappContext('eobFilters');
  const { trackAction } = useMetrics('eobFilters');
  const { selectedClaimTypes, selectedMember, selectedProvider, serviceDateRange = LAST_PRESET } = filters.filterState;

  // Changes just what is marked. The state stays empty, so the list isn't sorted until the member
  // picks an order.
  const shownOrder = selectedClaimTypes[0] ?? (useDefaultSelection ? 'MOST_RECENT' : undefined);
  const sorterGroups: SorterGroup[] = [
    {
      id: 'claimTypes',
      label: content.byClaimType,
      sorters: EOB_SORT_OPTIONS.map((type) => ({
        id: type,
        label: content.sortOptions[type],
        selected: type === shownOrder,
        value: type,
      })),
    },
  ];
  // handleFilterChange tells these groups apart by id and treats one that is neither member nor
  // provider as the date range, so a new group needs its own branch there.
  const filterGroups: FilterGroup[] = [
    {
      filters: EOB_DATE_RANGE_PRESETS.map(({ key, months }) => ({
        id: String(months),
        label: content.dateRanges[key],
        selected: key === serviceDateRange,
        value: months,
      })),
      id: 'serviceDateRange',
      label: content.serviceDateRange,
      type: 'radio',
    },
    {
      filters: toFilters(content.allMembers, memberNames, selectedMember),
      id: 'member',
      label: content.selectMember,
      type: 'select',
    },
    ...(eobType === ClaimType.Chiropractic
      ? []
      : [
          {
            filters: toFilters(content.allProviders, serviceFrom, selectedProvider),
            id: 'provider',
            label: content.selectProvider,
            type: 'select',
          },
        ]),
  ];

  function handleSorterChange(group: SorterGroup, { id }: FilterItem) {
    // Finding the id among the options narrows a plain string to an EobSortOption. An unknown one
    // is ignored and not tracked.
    const option = EOB_SORT_OPTIONS.find((type) => type === id);
    if (group.id !== 'claimTypes' || !option) return;
    void trackAction(option === 'OLDEST' ? analyticsId`sort-oldest` : analyticsId`sort-most-recent`);
    // Picking the order that is already set clears it, since the hook toggles.
    filters.onClaimTypeToggle(option);
  }

  function handleFilterChange(group: FilterGroup, { id, label }: FilterItem) {
    if (group.id === 'member') {
      // Without the date of birth.
      void trackAction(analyticsId`member-dropdown-select`, { member: id.split(' (')[0] });
      filters.onMemberChange(id);
    } else if (group.id === 'provider') {
      void trackAction(analyticsId`provider-dropdown-select`, { provider: id });
      filters.onProviderChange(id);
    } else {
      // The option's id is its number of months as text, so '12' leads back to last12Months. An id
      // that fits no preset ends here, before anything is tracked.
      const preset = EOB_DATE_RANGE_PRESETS.find(({ months }) => String(months) === id);
      if (!preset) return;
      void trackAction(analyticsId`select-last-${id}-months`, { serviceDateRange: label, value: id });
      filters.onServiceDateRangeChange(preset.key);
    }
  }
  return { filterGroups, handleFilterChange, handleSorterChange, sorterGroups };
}
