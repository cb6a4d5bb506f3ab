import { useCallback, useLayoutEffect, useRef } from 'react';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import { getSelectedPlan, type ProviderFinderState } from '../state';

function searchParamsOf(state: ProviderFinderState) {
  const selectedPlan = getSelectedPlan(state);
  const coverages = selectedPlan?.coverages ?? [];
  return {
    alphaPrefix: coverages.flatMap(({ prefixes }) => prefixes).at(0),
    brand: selectedPlan?.brand,
    location: state.selectedLocation,
    selectedMemberUid: state.selectedMemberUid,
    selectedNetworks: [...new Set(coverages.flatMap(({ networks }) => networks))],
    selectedPlan,
  };
}

export type SearchParams = ReturnType<typeof searchParamsOf>;

/** Whom, where and in which plan every search starts from. */
export const useSearchParams = () => searchParamsOf(useProviderFinderContextOnly().state);

/** Reads the parameters when it is called, for a search that starts after an answer has come. */
export function useDeferredSearchParams() {
  const { state } = useProviderFinderContextOnly();
  const newest = useRef(state);
  useLayoutEffect(() => {
    newest.current = state;
  }, [state]);
  return useCallback(() => searchParamsOf(newest.current), []);
}
