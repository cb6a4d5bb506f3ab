import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useTrackNavigationBack } from '../../hooks/useTrackNavigationBack';
import { type ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { noSearchFilters, type SearchFilterState } from '../../state';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { getAppliedFilters, MILES, narrowSearch } from '../../utils/filterModel';

const DISTANCE = 'distance';

/** The step that is nearest to a distance. */
export const getDistanceStep = (distance: number) =>
  MILES.reduce(
    (best, miles, step) => (Math.abs(miles - distance) < Math.abs((MILES[best] ?? 0) - distance) ? step : best),
    0,
  );

/** Whatever has not been applied is forgotten on the way back. */
function useFilterDraft() {
  const { setState, state } = useProviderFinderContext('searchFilter');
  const isApplied = useRef(false);
  const remember = useEffectEvent((): SearchFilterState => {
    const names = Object.keys(noSearchFilters);
    return {
      appliedFiltersCount: 0,
      ...Object.fromEntries(Object.entries(state).filter(([name]) => names.includes(name))),
    };
  });
  useEffect(() => {
    const { officeVisitCostResponse: _current, ...before } = { ...noSearchFilters, ...remember() };
    return () => {
      if (!isApplied.current) setState(before);
    };
  }, [setState]);
  return {
    markApplied() {
      isApplied.current = true;
    },
  };
}

export function useSearchFilters() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.SEARCH_FILTERS>>();
  const context = useProviderFinderContext('searchFilter');
  const { defaultSearchDistance, navigation, setState, state } = context;
  const firstStep = getDistanceStep(params.location?.distance ?? defaultSearchDistance);
  const [distanceStep, setStep] = useState(firstStep);
  const { markApplied } = useFilterDraft();
  const appliedFilters = getAppliedFilters(state);
  useTrackNavigationBack({ tag: PROVIDER_FINDER_TAGS.ACTIONS.SEARCH_RESULTS_FILTER_BACK });

  return {
    ...context,
    appliedFilters,
    distanceStep,
    onApplyButtonPress() {
      const { isPrimeGroupSearch, officeVisitCostResponse, searchCacheKey, totalRecords, unfiltered, ...search } =
        params;
      const base = unfiltered ?? search;
      const location =
        distanceStep === firstStep ? search.location : { ...search.location, distance: MILES[distanceStep] };
      markApplied();
      setState({ appliedFiltersCount: appliedFilters.appliedCount, filterOption: undefined });
      navigation.popTo(Screen.SEARCH_RESULTS, {
        ...narrowSearch({ ...base, location, sortBy: search.sortBy }, state),
        unfiltered: base,
      });
    },
    search: params,
    setDistanceStep(step: number) {
      setStep(step);
      setState({ filterOption: DISTANCE });
    },
  };
}
