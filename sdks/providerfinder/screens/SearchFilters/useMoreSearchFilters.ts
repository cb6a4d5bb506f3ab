import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { SearchFilterGroup } from '../../state';
import { CARE_AND_COST_OPTIONS_FILTER_TYPE, isCorventaFilter, isListed, isProfileGroup } from '../../utils/filterModel';

const SHOWN = 5;

const countApplied = (group: SearchFilterGroup | undefined) =>
  group?.options.filter(({ applied }) => applied).length ?? 0;

/** Opens one group, from the short list and from the whole one. */
export function useFilterGroups() {
  const { navigation, state } = useProviderFinderContext('moreSearchFilters');
  const groups = (state.searchFilters ?? []).filter(isListed);
  const enabledProfileFiltersCount = countApplied(groups.find(isProfileGroup));
  const openGroup = (filterType: string) => navigation.navigate(Screen.ADD_FILTER, { filterType });

  return {
    /** A service is chosen for the costs, not among the options of a group. */
    countOf(group: SearchFilterGroup) {
      if (group.type === CARE_AND_COST_OPTIONS_FILTER_TYPE) return state.selectedCareAndCostServiceName ? 1 : 0;
      if (isProfileGroup(group)) return enabledProfileFiltersCount;
      return isCorventaFilter(group.type) ? (state.appliedCorventaFilters?.length ?? 0) : countApplied(group);
    },
    groups,
    openGroup,
  };
}

export function useMoreSearchFilters() {
  const { content, styles } = useProviderFinderContext('moreSearchFilters');
  const { countOf, groups, openGroup } = useFilterGroups();
  return {
    content,
    countOf,
    filtersToShow: groups.slice(0, SHOWN),
    hasMore: groups.length > SHOWN,
    openGroup,
    styles,
  };
}
