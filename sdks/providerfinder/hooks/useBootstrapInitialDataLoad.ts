import { useLayoutEffect } from 'react';

import type { ResourceReader } from '@core/sdk';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { Bootstrap } from '../services/types';
import { getPlanKey, groupFamily } from '../utils/family';

/**
 * Fills the state with the family's plans, and chooses the first. An answer counts once, so what the member has chosen
 * since outlives a visit to another area.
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
    setState(
      first
        ? {
            appConfiguration: appConfigurationManager,
            bootstrap,
            ...groupFamily(contracts),
            selectedMemberUid: first.mbrUid,
            selectedPlan: getPlanKey(first),
          }
        : { bootstrap, terminatedContractFeatures },
    );
  }, [bootstrap, isLoaded, setState]);
}
