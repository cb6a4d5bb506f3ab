import { useEffect } from 'react';

import { isAddress } from '@core/format';
import { AddressType } from '@core/models';
import { consoleLog } from '@core/utils';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';

/** Looks up where the member's home is, once, for searches that name no place. Nobody waits for it. */
export function useDefaultLocation(): void {
  const { locationService, profileService, setState, state } = useProviderFinderContextOnly();
  const isKnown = state.homeAddressCoordinates !== undefined;

  useEffect(() => {
    if (isKnown) return;
    async function findHome() {
      const addresses = await profileService.getAddresses();
      const home = addresses.find((address) => address.type === AddressType.HOME && isAddress(address));
      if (home) setState({ homeAddressCoordinates: await locationService.getLocationFromAddress(home) });
    }
    findHome().catch(consoleLog.warn);
  }, [isKnown, locationService, profileService, setState]);
}
