/*
 * Gathers the prefixes and networks of all the selected plan's coverages into flat lists, keeping
 * duplicates. The result is rebuilt only when the contracts or the selection change, so other
 * state changes leave its identity alone.
 */
import { useMemo } from 'react';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import { getSelectedPlan } from '../state';

/** The selected plan, with what its providers are looked up by. */
export function useMemberContract() {
  const { contracts, selectedPlan } = useProviderFinderContextOnly().state;
  return useMemo(() => {
    const selectedContract = getSelectedPlan({ contracts, selectedPlan });
    // Without a plan the prefixes are an empty list but the networks are undefined.
    return {
      alphaPrefix: selectedContract?.coverages.flatMap(({ prefixes }) => prefixes) ?? [],
      networks: selectedContract?.coverages.flatMap(({ networks }) => networks),
      selectedContract,
    };
  }, [contracts, selectedPlan]);
}
