import { TolvaStateCode } from '@core/models';
import { partnerHost, settings } from '@platform/settings';

export const domains = {
  brevant: partnerHost('brevant.example'),
  brisel: partnerHost('briselhealthalliance.example'),
  melvane: partnerHost('melvane.example'),
  plimsa: partnerHost('plimsa.example'),
  serrant: partnerHost('serrantwny.example'),
  zentrova: partnerHost('zentrova.example'),
};

export const arvelleDomains = {
  [TolvaStateCode.KS]: partnerHost('arvellekansas.example'),
  [TolvaStateCode.LA]: partnerHost('arvellelouisiana.example'),
  [TolvaStateCode.MO]: partnerHost('arvellemissouri.example'),
  [TolvaStateCode.NC]: partnerHost('arvellenc.example'),
  [TolvaStateCode.NE]: partnerHost('arvellenebraska.example'),
  [TolvaStateCode.SC]: partnerHost('arvellesc.example'),
};

/** The domain of the Tolva portal, which a brand with a portal of its own replaces. */
export const MAKER_PORTAL_DOMAIN = settings.tolvaDomain;

/** Every domain on which we run a member portal. */
export const PORTAL_DOMAINS = [
  settings.commercialDomain,
  MAKER_PORTAL_DOMAIN,
  ...Object.values(domains),
  ...Object.values(arvelleDomains),
];

/** The `client` by which the provider search knows the Tolva line. */
export const TOLVA_SEARCH_CLIENT = 'tavrinmedicaid';
