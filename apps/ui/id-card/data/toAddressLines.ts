import type { Address } from '@models/lib/common';

import { formatAddress } from '@core/format';

/** Some addresses have a second street line that is empty. */
export const toAddressLines = ({ city, line = [], postalCode, state }: Address): string =>
  [...line.filter(Boolean).map((each) => `${each},`), formatAddress({ city, state, zipCode: postalCode })].join('\n');
