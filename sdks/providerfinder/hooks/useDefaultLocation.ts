import { useCallback } from 'react';

import { isAddress } from '@core/format';
import { useApi, useEffectAsync } from '@core/hooks';
import { AddressType } from '@core/models';
import { consoleLog } from '@core/utils';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';

/** Looks up where the member's home is, also after a move, for searches that name no place. Nobody waits for it. */
export function useDefaultLocation(): void {
  const { locationService, profileService, setState } = useProviderFinderContextOnly();
  const { data: addresses } = useApi(profileService.getAddresses, []);

  const findHome = useCallback(
    async (signal: AbortSignal) => {
      const home = addresses?.find((address) => address.type === AddressType.HOME && isAddress(address));
      if (!home) return;
      const homeAddressCoordinates = await locationService.getLocationFromAddress(home).catch((error: unknown) => {
        consoleLog.warn(error);
        return undefined;
      });
      if (!signal.aborted) setState({ homeAddressCoordinates });
    },
    [addresses, locationService, setState],
  );
  useEffectAsync(findHome);
}
