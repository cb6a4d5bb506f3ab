import { Brand, PlanCode, TolvaStateCode } from '@core/models';
import { getOrigin, isOwnHost } from '@core/safety';
import { ColdStateFeatures } from '@sdks/coldstate/contract';

import { arvelleDomains, domains } from '../shared/appConfig/domains';
import type { BrandDefinition } from '../shared/branding';
import { melvaneColorScheme } from '../shared/theme/colorSchemes';
import { tolvaColors } from './colors';
import { tolvaImages } from './images';

export interface TolvaBrand extends Omit<BrandDefinition, 'content'> {
  domain: string;
  /** Absent where every address counts as the portal's, and the portal is on the line's own domain. */
  isPortal?: (url: string) => boolean;
}

const onDomains =
  (...list: string[]) =>
  (url: string) =>
    isOwnHost(url, list);

/** The stem has to be in the registered name: anyone can put it in a subdomain, a path or a query. */
function onDomainsWithStem(...stems: string[]) {
  return (url: string) => {
    const name = getOrigin(url)?.match(/([^./]+)\.[^.]+$/)?.[1];
    return stems.some((stem) => name?.includes(stem));
  };
}

export const brevantMedicaid: TolvaBrand = {
  brandCode: 'brevant',
  colors: tolvaColors.brevantMedicaid,
  domain: domains.brevant,
  images: tolvaImages.brevantMedicaid,
};

const melvane: TolvaBrand = {
  brandCode: Brand.MLV,
  colors: melvaneColorScheme,
  domain: domains.melvane,
  images: tolvaImages.melvane,
  isPortal: onDomains(domains.melvane),
  themeKey: 'melvane',
};

const zentrova: TolvaBrand = {
  brandCode: 'zentrova',
  colors: tolvaColors.zentrova,
  domain: domains.zentrova,
  images: tolvaImages.zentrova,
  isPortal: onDomains(domains.melvane, domains.zentrova),
  themeKey: 'zentrova',
};

const arvelle = (state: keyof typeof arvelleDomains): TolvaBrand => ({
  brandCode: 'arvelle',
  colors: tolvaColors.arvelle,
  domain: arvelleDomains[state],
  features: [ColdStateFeatures.APP_LANGAUGE_BABEL_SHEET_PDF],
  images: tolvaImages.arvelle,
  isPortal: onDomainsWithStem('arvelle', 'brevant'),
  themeKey: 'arvelle',
});

const florida = (name: 'brisel' | 'plimsa'): TolvaBrand => ({
  brandCode: null,
  colors: tolvaColors[name],
  domain: domains[name],
  images: tolvaImages[name],
  isPortal: onDomains(domains[name]),
  themeKey: name,
});

const westernNewYork: TolvaBrand = {
  brandCode: 'WNY',
  colors: tolvaColors.serrant,
  domain: domains.serrant,
  images: tolvaImages.serrant,
  isPortal: onDomains(domains.serrant, domains.brevant),
  themeKey: 'serrant',
};

const newYork = (brand: TolvaBrand): TolvaBrand => ({
  ...brand,
  features: [ColdStateFeatures.COMMUNITY_SERVICE_CENTERS],
});

const { CA, DC, FL, GA, IA, IN, KS, KY, LA, MD, MO, NC, NE, NJ, NV, NY, OH, SC, TN, TX, VA, WA, WI, WNYMCD, WV } =
  TolvaStateCode;

const brandsByState: Record<TolvaStateCode, TolvaBrand> = {
  [CA]: { ...brevantMedicaid, images: tolvaImages.california },
  [DC]: melvane,
  [FL]: florida('plimsa'),
  [GA]: zentrova,
  [IA]: melvane,
  [IN]: brevantMedicaid,
  [KS]: arvelle(KS),
  [KY]: brevantMedicaid,
  [LA]: arvelle(LA),
  [MD]: melvane,
  [MO]: arvelle(MO),
  [NC]: { ...arvelle(NC), colors: tolvaColors.northCarolina, images: tolvaImages.northCarolina },
  [NE]: arvelle(NE),
  [NJ]: melvane,
  [NV]: brevantMedicaid,
  [NY]: newYork(brevantMedicaid),
  [OH]: brevantMedicaid,
  [SC]: melvane,
  [TN]: melvane,
  [TX]: melvane,
  [VA]: brevantMedicaid,
  [WA]: melvane,
  [WI]: brevantMedicaid,
  [WNYMCD]: westernNewYork,
  [WV]: melvane,
};

/** The state decides the brand, except in Florida and New York, where the plan has a say. */
export function getTolvaBrand(state: TolvaStateCode, planCode: string | undefined): TolvaBrand {
  if (state === FL && planCode === PlanCode.FLMCD_BHA) return florida('brisel');
  if (state === NY && planCode?.includes('WNYMCD')) return westernNewYork;
  if (state === NY && planCode === PlanCode.NYMCD_MLTC_MLV) return newYork(melvane);
  return brandsByState[state];
}
