import { useEffect } from 'react';

import { appState } from '@platform/appState';
import { network } from '@platform/network';

import type { BusinessContext } from '../../business/BusinessContext';
import { getPublicFeaturesLoader } from './loaders';

/** An app that was started without a connection gets its public features once the phone, or the member, is back. */
export function useMissedFeatures(businessContext: BusinessContext): void {
  useEffect(() => {
    function catchUp() {
      if (businessContext.lacksPublicFeatures) void getPublicFeaturesLoader(businessContext)();
    }
    const stops = [
      appState.onChange((activity) => activity === 'active' && catchUp()),
      network.onChange(({ isConnected }) => isConnected && catchUp()),
    ];
    return () => stops.forEach((stop) => stop());
  }, [businessContext]);
}
