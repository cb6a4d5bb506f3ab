import { parseFloatSafe } from '@core/models';

import type { ProviderAddress } from '../services/types';
import type { WireAddress } from '../services/wire';

/** The back end writes "-1" where it knows no position. */
export function parseCoordinate(text: string | undefined): number | undefined {
  const degrees = parseFloatSafe(text);
  return degrees === -1 ? undefined : degrees;
}

/** Of an address without street, city or ZIP code only the id is kept. */
export function addressFromVeltrace(address: WireAddress): ProviderAddress {
  const { addressId, addressOne, addressTwo, city, distance, latitude, longitude, postalCode } = address;
  if (!addressOne || !city || !postalCode) return { addressId };
  return {
    ...address,
    backendMalingAddressLine2: addressTwo?.replace(/\s+/g, ' '),
    distance: distance ? parseFloatSafe(String(distance)) : undefined,
    latitude: parseCoordinate(latitude),
    longitude: parseCoordinate(longitude),
    streetAddress1: addressOne,
    zipCode: postalCode,
  };
}

/** The member whom a request names, else the one who signed in. */
export const setMemberUid = (signedInUid: string, requestedUid: string | undefined) => requestedUid || signedInUid;
