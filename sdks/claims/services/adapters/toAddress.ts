import { readZipCode } from '@core/format';
import type { Address } from '@core/models';

import type { AddressDto } from '../wire/account';

export function toAddress({ addressLineOne, city, stateCd, zipCd }: AddressDto): Address {
  return { city, state: stateCd, streetAddress1: addressLineOne, zipCode: readZipCode(zipCd) };
}
