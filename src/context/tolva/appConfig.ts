import { inBothLanguages, type Translate } from '@core/content';
import { Brand, Environment, PlanCode, TolvaStateCode } from '@core/models';
import { consoleLog, deepmerge, isOfEnumType, keysOf } from '@core/utils';
import { outsideUrl } from '@platform/settings';

import {
  type AppConfigMap,
  type EnvironmentTable,
  type ExternalUrls,
  forEnvironments,
  LoginStatus,
} from '../shared/appConfig';
import { arvelleDomains, domains } from '../shared/appConfig/domains';
import { fraudReportingSite, site } from '../shared/appConfig/sites';
import { pages, providerSearch, renewalPage, stateFolder } from './sites';

const { FL, GA, IN, KS, KY, LA, MO, NC, NE, NV, NY, SC, TN, TX, WI, WNYMCD } = TolvaStateCode;

/** How the provider search names the brand of a domain. It has no name for the others. */
const searchBrands: Partial<Record<string, Brand>> = {
  [domains.brevant]: Brand.QOVRT,
  [domains.melvane]: Brand.MLV,
  [domains.plimsa]: Brand.PLM,
  [domains.zentrova]: Brand.ZEK,
  [arvelleDomains[KS]]: Brand.NAPV,
  [arvelleDomains[LA]]: Brand.ARVELLA,
  [arvelleDomains[MO]]: Brand.NAPQ,
  [arvelleDomains[NC]]: Brand.NAPY,
  [arvelleDomains[NE]]: Brand.ARVELLA,
};

const PORTAL_HOSTS = {
  [Environment.DEV]: 'member.dev',
  [Environment.DR]: 'member.dr',
  [Environment.MO]: 'member.mo',
  [Environment.OFFPROD]: 'member.offline',
  [Environment.OFFPROD2]: 'member.offline',
  [Environment.OFFPROD3]: 'member.offline',
  [Environment.OFFUAT1]: 'member.offline.uat',
  [Environment.PERF1]: 'member.perf1',
  [Environment.PROD]: 'member',
  [Environment.SIT]: 'member.sit',
  [Environment.UAT]: 'member.uat',
};

function getTolvaConfigContextMapPerLanguage(domain: string, externalUrls: ExternalUrls): EnvironmentTable {
  const hosts: Partial<Record<Environment, string>> = PORTAL_HOSTS;
  return forEnvironments(keysOf(PORTAL_HOSTS), (environment) => ({
    externalUrls,
    portalOrigin: outsideUrl(`https://${hosts[environment]}.${domain}`),
  }));
}

type LinkSet = (t: Translate) => ExternalUrls;

/** `signedIn` holds what changes once the member has signed in. */
function linkMap(domain: string, signedOut: LinkSet, signedIn: LinkSet = () => ({})): AppConfigMap {
  const tables = (links: LinkSet) => inBothLanguages((t) => getTolvaConfigContextMapPerLanguage(domain, links(t)));
  return {
    [LoginStatus.COLD_STATE]: tables(signedOut),
    [LoginStatus.HOT_STATE]: tables((t) => deepmerge(signedOut(t), signedIn(t))),
  };
}

const english: Translate = (text) => text;
const brandSearch = (domain: string, brand: Brand) => site(`findcare.${domain}`)(`/search-providers?brand=${brand}`);

function policies(domain: string, t: Translate) {
  const page = pages(domain, t);
  return { legal: page('/terms-of-use'), privacy: page('/privacy-policy') };
}

function melvaneDefaultConfig(): AppConfigMap {
  const { melvane } = domains;
  return linkMap(melvane, (t) => ({
    about: {
      ...policies(melvane, t),
      accessibility: pages(melvane, t)('/accessibility'),
      wasteFraudAbuse: fraudReportingSite(),
    },
    care: { reroRaro: brandSearch(melvane, Brand.MLV) },
  }));
}

function zgpDefaultConfig(): AppConfigMap {
  const { zentrova } = domains;
  return linkMap(zentrova, (t) => ({
    about: policies(zentrova, t),
    care: { reroRaro: brandSearch(zentrova, Brand.ZEK) },
  }));
}

function southCarolinaConfig(): AppConfigMap {
  const page = pages(domains.melvane, english);
  return linkMap(
    domains.melvane,
    () => ({ about: { ...policies(domains.melvane, english), visitWebsite: page() } }),
    () => ({ about: { accessibility: page('/accessibility') } }),
  );
}

/** Kentucky and Wisconsin publish their own notice and Spanish benefits page to signed-in members only. */
function brevantStateConfig(state: TolvaStateCode, signedOut: ExternalUrls, signedIn: ExternalUrls = {}): AppConfigMap {
  const { brevant } = domains;
  const planPages = (t: Translate) => pages(brevant, t, stateFolder(state));
  const common: LinkSet = (t) => ({
    about: {
      ...policies(brevant, t),
      accessibility: planPages(t)('/accessibility'),
      nondiscrimination: pages(brevant, t)('/nondiscrimination'),
      visitWebsite: planPages(t)(),
    },
    benefits: { address: planPages(english)('/benefits') },
    covid: { covidResources: planPages(english)('/coronavirus') },
  });
  return linkMap(
    brevant,
    (t) => deepmerge(common(t), signedOut),
    (t) => ({
      about: { nondiscrimination: planPages(t)('/nondiscrimination-notice.pdf') },
      benefits: { address: planPages(t)('/benefits') },
      ...signedIn,
    }),
  );
}

/** The pages that every plan has, below the folder of its state and, where it has one, of the plan. */
function planConfig(domain: string, state?: TolvaStateCode, plan?: PlanCode): AppConfigMap {
  const folder = state ? stateFolder(state) : '/medicaid';
  const planFolder = plan
    ? `${folder}/${plan
        .slice(plan.indexOf('_') + 1)
        .toLowerCase()
        .replace(/_/g, '-')}`
    : folder;
  return linkMap(domain, (t) => {
    const page = pages(domain, t, planFolder);
    return {
      about: {
        ...policies(domain, t),
        accessibility: page('/accessibility'),
        contactUs: page('/contact-us'),
        nondiscrimination: page('/nondiscrimination'),
        visitWebsite: page(),
        wasteFraudAbuse: fraudReportingSite(),
      },
      benefits: { address: page('/benefits'), renewal: state ? renewalPage(state) : page('/renew') },
      care: { reroRaro: providerSearch(domain, searchBrands[domain], state === NV ? 2334 : undefined) },
      covid: { covidResources: page('/coronavirus') },
    };
  });
}

/** The states whose links depend on the plan: how their plan codes begin, and what any other code gets. */
const planStates: Partial<
  Record<TolvaStateCode, { prefix: RegExp; otherwise?: (code?: string) => PlanCode | undefined }>
> = {
  [FL]: {
    prefix: /^FLMCD/,
    otherwise: (code) => {
      consoleLog.info('Invalid Plancode', code);
      return PlanCode.FLMCD_PLIMSA;
    },
  },
  [GA]: { prefix: /^GAMCD/, otherwise: () => PlanCode.GAMCD_MEDICAID },
  [IN]: {
    prefix: /^INMCD/,
    otherwise: (code) => {
      consoleLog.warn('Invalid Plan Selected', code);
      return undefined;
    },
  },
  [NY]: { prefix: /^W?NYMCD/, otherwise: () => PlanCode.NYMCD_MEDICAID },
  [TN]: { prefix: /^TNMCD/ },
  [TX]: { prefix: /^TXMCD/ },
  [WNYMCD]: { prefix: /^WNYMCD/ },
};

export function getTolvaAppConfigMap(domain: string, state?: TolvaStateCode, planCode?: string): AppConfigMap {
  const plans = state && planStates[state];
  if (plans) {
    const isKnown = isOfEnumType(PlanCode)(planCode) && plans.prefix.test(planCode);
    const plan = isKnown ? planCode : plans.otherwise?.(planCode);
    return plan === PlanCode.GAMCD_MEDICAID
      ? deepmerge(planConfig(domain, state), zgpDefaultConfig())
      : planConfig(domain, state, plan);
  }
  switch (state) {
    case KY:
      return brevantStateConfig(
        KY,
        { benefits: { renewal: renewalPage(KY) } },
        { care: { reroRaro: providerSearch(domain, 'KYBRV', 1837) } },
      );
    case WI:
      return brevantStateConfig(WI, { care: { reroRaro: providerSearch(domain, Brand.QOVRT, 2124) } });
    case SC:
      return southCarolinaConfig();
    default:
      // What the brand's default leaves out is on the state's own pages.
      return deepmerge(planConfig(domain, state), domain === domains.melvane ? melvaneDefaultConfig() : {});
  }
}
