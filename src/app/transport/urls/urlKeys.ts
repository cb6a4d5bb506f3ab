/*
 * Sorts URL keys into two groups that change how a page is opened. resolveUrl asks for the public
 * ones before it looks at the host, so these get no session even on an own host. The commercial
 * provider asks for the vendor ones to leave the app's own parameters out. Matching is by exact
 * key.
 */
import { VendorURLConfig } from '@core/models';
import { AuthURLConfig } from '@sdks/auth/contract';
import { BenefitsURLConfig } from '@sdks/benefits/contract';
import { CareURLConfig } from '@sdks/care/contract';
import { MyHealthDashboardURLConfig } from '@sdks/myhealthdashboard/contract';
import { ProviderFinderURLConfig } from '@sdks/providerfinder/contract';

const publicURLs = new Set<string>([
  AuthURLConfig.OKTA_LOGIN,
  AuthURLConfig.OKTA_LOGIN_CONTACT_UPDATE,
  BenefitsURLConfig.DENTAL_ASSESSMENT,
  BenefitsURLConfig.DENTAL_COST_ESTIMATOR,
  CareURLConfig.HEADWAY_VIRTUAL_CARE,
  CareURLConfig.VIRTUAL_CARE_SSO_REDIRECT,
  MyHealthDashboardURLConfig.LARK_APP_LINK,
  ProviderFinderURLConfig.VIEW_PROVIDER_RATINGS,
]);

/**
 * Spreading VendorURLConfig means a key added there counts as a vendor's at once; the other
 * configs' keys must be listed here by hand.
 */
const vendorSSOs = new Set<string>([
  ...Object.values(VendorURLConfig),
  BenefitsURLConfig.KPX,
  BenefitsURLConfig.MELVANE_VIEW,
  BenefitsURLConfig.NATIONS_BENEFITS,
  BenefitsURLConfig.ORSOLIN,
  BenefitsURLConfig.QUENDRA,
  BenefitsURLConfig.TAMBREL_SSO,
  BenefitsURLConfig.UV,
  BenefitsURLConfig.VESKOR,
  CareURLConfig.VIRTUAL_VISIT,
  ProviderFinderURLConfig.RATE_PROVIDER,
]);

/** A page that opens without single sign-on. */
export function isPublicUrl(key: string): boolean {
  return publicURLs.has(key);
}

/** A vendor's page, to which our portal signs the member on. */
export function isVendorSSO(key: string): boolean {
  return vendorSSOs.has(key);
}
