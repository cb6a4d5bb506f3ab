/*
 * Holds the table of sign-on vendors and finds the one that a coverage type refers to. An entry's
 * key doubles as the page to open and the name to match.
 */
import { Benefits } from '@core/models';

import { type BenefitCoverageType, BenefitsURLConfig } from '../../contract';

export interface SsoVendor {
  /**
   * Left out for vendors whose card should show a link instead of a button, such as UV.
   */
  buttonType?: Benefits.ButtonType;
  key: BenefitsURLConfig;
  name: string;
}

const { BUTTON } = Benefits.ButtonType;

const ssoVendors: SsoVendor[] = [
  { key: BenefitsURLConfig.KPX, name: 'KPX', buttonType: BUTTON },
  { key: BenefitsURLConfig.MELVANE_VIEW, name: 'Melvane View' },
  { key: BenefitsURLConfig.ORSOLIN, name: 'Orsolin', buttonType: BUTTON },
  { key: BenefitsURLConfig.QUENDRA, name: 'Quendra', buttonType: BUTTON },
  { key: BenefitsURLConfig.TAMBREL_SSO, name: 'Tambrel', buttonType: BUTTON },
  { key: BenefitsURLConfig.UV, name: 'UV' },
  { key: BenefitsURLConfig.VESKOR, name: 'Veskor', buttonType: BUTTON },
];

/** The back end names these vendors by the key of their page. */
export function findSsoVendor({ vendorInfo }: BenefitCoverageType): SsoVendor | undefined {
  // Only the key is upper-cased, so vendorName must already be in capitals to match. If several
  // vendors match, the first in the table wins, whatever the order of vendorInfo; without a match
  // the result is undefined.
  return ssoVendors.find(({ key }) => vendorInfo.some(({ vendorName }) => vendorName === key.toUpperCase()));
}
