import { TolvaStateCode } from '@core/models';
import { settings } from '@platform/settings';

export const domains = {
  brevant: 'brevant.example',
  brisel: 'briselhealthalliance.example',
  melvane: 'melvane.example',
  plimsa: 'plimsa.example',
  serrant: 'serrantwny.example',
  zentrova: 'zentrova.example',
};

export const arvelleDomains = {
  [TolvaStateCode.KS]: 'arvellekansas.example',
  [TolvaStateCode.LA]: 'arvellelouisiana.example',
  [TolvaStateCode.MO]: 'arvellemissouri.example',
  [TolvaStateCode.NC]: 'arvellenc.example',
  [TolvaStateCode.NE]: 'arvellenebraska.example',
  [TolvaStateCode.SC]: 'arvellesc.example',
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
