import { useLayoutEffect } from 'react';

import type { ResourceReader } from '@core/sdk';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { Bootstrap } from '../services/types';
import { getPlanKey, groupFamily } from '../utils/family';

/**
 * Fills the state with the family's plans, and chooses the first. An answer counts once, and a later one, as after a
 * change of language, keeps the choice that it still has.
 */
export function useBootstrapInitialDataLoad({ bootstrapReader }: { bootstrapReader: ResourceReader<Bootstrap> }): void {
  const { setState, state } = useProviderFinderContextOnly();
  const bootstrap = bootstrapReader();
  const isLoaded = state.bootstrap === bootstrap;

  // Before the paint, so that no screen is seen without its member.
  useLayoutEffect(() => {
    if (isLoaded) return;
    const { appConfigurationManager, contracts, terminatedContractFeatures } = bootstrap;
    const [first] = contracts;
    if (!first) {
      setState({ bootstrap, terminatedContractFeatures });
      return;
    }
    const family = groupFamily(contracts);
    setState(({ selectedMemberUid = '', selectedPlan = '' }) => ({
      appConfiguration: appConfigurationManager,
      bootstrap,
      ...family,
      ...(!family.contractsByMember[selectedMemberUid]?.includes(selectedPlan) && {
        selectedMemberUid: first.mbrUid,
        selectedPlan: getPlanKey(first),
      }),
    }));
  }, [bootstrap, isLoaded, setState]);
}
