import { AddressType, type MemberProfile } from '@core/models';

import type { TolvaProfileRecord } from '../tolvaWire';

export function transformAddresses(addresses: TolvaProfileRecord['addresses']): MemberProfile['addresses'] {
  return {
    [AddressType.HOME]: addresses?.home,
    [AddressType.MAILING]: addresses?.mailing,
    [AddressType.ALTERNATE]: addresses?.alternate,
    [AddressType.PHARMACY]: addresses?.pharmacy,
  };
}
