/*
 * Works out what kind of filter the route's `filterType` names and prepares the matching options
 * and handlers for the screen. The options and their applied flags are read from the shared state,
 * and changes go out through `useSearchFilterToggle`, so a new selection shows up here once that
 * state changes.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { useSearchFilterToggle } from '../../hooks/useSearchFilterToggle';
import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import {
  CARE_AND_COST_OPTIONS_FILTER_TYPE,
  isCorventaFilter,
  isProfileGroup,
  isRadioFilter,
} from '../../utils/filterModel';

export function useAddSearchFilter() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.ADD_FILTER>>();
  const { content, state, styles } = useProviderFinderContext('addSearchFilter');
  const filters = useSearchFilterToggle();
  const { filterType } = params;
  // The state may hold no such filter. The options are then an empty list, and the profile and
  // radio lists built from them are empty as well.
  const selectedFilter = state.searchFilters?.find(({ type }) => type === filterType);
  const options = selectedFilter?.options ?? [];
  const isCareAndCostOptions = filterType === CARE_AND_COST_OPTIONS_FILTER_TYPE;
  const isProfile = selectedFilter !== undefined && isProfileGroup(selectedFilter);
  const isCorventa = isCorventaFilter(filterType);
  const isRadioButtonFilter = isRadioFilter(filterType);

  return {
    content,
    isCareAndCostOptions,
    isCorventa,
    isRadioButtonFilter,
    isRegularFilter: !isCorventa && !isProfile && !isRadioButtonFilter,
    onFilterToggle: (key: string) => filters.onMoreFilterToggle(filterType, key),
    onMoreFilterToggle(type: string, code: string) {
      const option = options.find((one) => one.code === code);
      // Tracks an option only when it is about to be switched on. The toggle below runs in either
      // case, even for a code that is not among the options.
      if (selectedFilter && option && !option.applied) filters.trackFilterSelection(selectedFilter.title, option.name);
      filters.onMoreFilterToggle(type, code);
    },
    // Care and cost options have their own handler, and their selected value is likewise read from
    // `selectedCareAndCostServiceName`. Other radio filters use the code of the first applied
    // option.
    onRadioValueChange: (value: string) =>
      isCareAndCostOptions ? filters.onCareAndCostServiceChange(value) : filters.onRadioFilterChange(filterType, value),
    profileFilters: isProfile
      ? options.map(({ applied, code, description, name }) => ({ description, key: code, title: name, value: applied }))
      : [],
    radioFilterItems: isRadioButtonFilter ? options.map(({ code, name }) => ({ label: name, value: code })) : [],
    selectedFilter,
    selectedRadioValue: isCareAndCostOptions
      ? state.selectedCareAndCostServiceName
      : options.find(({ applied }) => applied)?.code,
    styles,
  };
}
