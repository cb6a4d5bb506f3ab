/*
 * Works out where a search can start, from the device's position or from a saved address. Each
 * hook chains async reads, and a later read is switched on only once the earlier one has given a
 * value. A failed read is reported and becomes undefined, so the hook carries on with what it has,
 * while a pending read is thrown on to the caller's boundary.
 */
import { startTransition, useEffect, useEffectEvent, useMemo, useState } from 'react';

import { checkPermission, PermissionCategories } from '@core/device';
import { isAddress } from '@core/format';
import type { Place } from '@core/host';
import { AddressType } from '@core/models';
import { isPendingSignal, type ResourceReader, useAsyncResource, useAsyncResourceWhen } from '@core/sdk';
import { consoleLog } from '@core/utils';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { SearchLocation } from '../services/types';

function outcomeOf<T>(read: ResourceReader<T>): { error?: unknown; value?: T } {
  try {
    return { value: read() };
  } catch (thrown) {
    // A pending signal is no failure. If it were kept as an error, the hook would report it and
    // carry on as if the read had ended without a value.
    if (isPendingSignal(thrown)) throw thrown;
    return { error: thrown };
  }
}

/** What may fail: it is then reported, and absent. */
function useOptional<T>(read: ResourceReader<T>, report: (error: unknown) => void = consoleLog.warn): T | undefined {
  const { error, value } = outcomeOf(read);
  // The effect depends on the error alone, so a callback written inline, and thus new on each
  // render, does not report the same error again.
  const onFailure = useEffectEvent(report);
  useEffect(() => {
    if (error !== undefined) onFailure(error);
  }, [error]);
  return value;
}

/** Where the device is, if the member has allowed that before. Nobody is asked. */
export function useGpsLocationWhenGranted(): SearchLocation | undefined {
  const { content, getGeolocation, locationService } = useProviderFinderContextOnly();
  const { nearMe } = content.useGeoLocation;
  const [readPermission] = useAsyncResource(checkPermission, PermissionCategories.LOCATION);
  // Any other answer, or a failed check, counts as not granted, and the position is then not read.
  const isGranted = useOptional(readPermission) === 'granted';
  const [readPosition] = useAsyncResourceWhen(isGranted, getGeolocation);
  const position = useOptional(readPosition);
  // The zeros only fill the argument while there is no position, when the condition is false as
  // well.
  const [readPlace] = useAsyncResourceWhen(
    position !== undefined,
    locationService.getLocationFromGeolocation,
    position ?? { latitude: 0, longitude: 0 },
  );
  const place = useOptional(readPlace);

  // A failed place lookup still leaves a usable location, because the position's own fields are
  // spread first and the place only adds to them or overrides them.
  return useMemo(() => position && { ...position, ...place, kind: 'device', name: nearMe }, [nearMe, place, position]);
}

const withCoordinates = <T extends object>(address: T, place: Place | undefined) =>
  place ? { ...address, latitude: place.latitude, longitude: place.longitude } : address;

/** `fallback`, or where the member lives. */
export function useDefaultAddressLocation(fallback?: SearchLocation): SearchLocation | undefined {
  const { content, locationService, logger, profileService } = useProviderFinderContextOnly();
  const { homeAddressLabel } = content.changeLocationStreetAddress;
  const [readAddresses] = useAsyncResource(profileService.getAddresses);
  const addresses = useOptional(readAddresses, (error) =>
    logger.error('Error reading addresses', { error, remote: true }),
  )?.filter(isAddress);
  // A fallback rules out any saved address. Otherwise the home address wins, and without one the
  // first valid address is taken.
  const address = fallback ? undefined : (addresses?.find(({ type }) => type === AddressType.HOME) ?? addresses?.[0]);
  // After a move the old home stays whole until the new one is located.
  const [located, setLocated] = useState(address);
  const [readPlace, updatePlace] = useAsyncResourceWhen(
    located !== undefined,
    locationService.getLocationFromAddress,
    located ?? {},
  );
  useEffect(() => {
    // Compared by identity: filter builds a new list on each render but keeps the same address
    // objects, so the effect comes to rest once the address is stored.
    if (address === located) return;
    startTransition(() => {
      setLocated(address);
      if (address) updatePlace(address);
    });
  }, [address, located, updatePlace]);
  const place = useOptional(readPlace);

  return useMemo(() => {
    if (fallback || !located) return fallback;
    const name =
      located.type === AddressType.HOME
        ? ({ kind: 'home', name: homeAddressLabel } as const)
        : { name: located.zipCode };
    // Without a place the address is returned as it is, so a failed lookup costs the new
    // coordinates but not the location.
    return withCoordinates({ ...located, ...name }, place);
  }, [fallback, homeAddressLabel, located, place]);
}
