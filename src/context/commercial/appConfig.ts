/*
 * Builds the links of each commercial brand, by environment and language. Small helpers make
 * groups of links, brandMap and its two variants spread them over environments, and a table picks
 * the builder for a brand. The maps are built on each lookup, because some depend on the member's
 * state. A brand outside the table gets the QOV links.
 */
import { Brand, Environment, State } from '@core/models';
import { deepmerge, injectQueryParams } from '@core/utils';
import { vendorSettings } from '@platform/settings';

import {
  type AppConfigMap,
  COMMERCIAL_ENVIRONMENTS,
  createDefaultAppConfigContextMap,
  type ExternalUrls,
  forEnvironments,
} from '../shared/appConfig';
import { fraudReportingSite, melvaneSite, type Site, site } from '../shared/appConfig/sites';
import { brevantSite, dovrelSite, quillonSite } from './sites';

const { CI1, DEV, OFFPROD, PROD, SEC, SIT, UAT } = Environment;
/**
 * The default for brandMap. A brand that uses it adds no links of its own in other environments,
 * such as DEV.
 */
const RELEASE_ENVIRONMENTS = [SIT, UAT, PROD];
const CLAIM_FORM_ENVIRONMENTS = [CI1, DEV, SIT, UAT, SEC, OFFPROD, PROD];

const ABOUT_PATHS = {
  aboutUs: '/about-us',
  accessibility: '/accessibility',
  contactUs: '/contact-us',
  legal: '/terms-of-use',
  nondiscrimination: '/nondiscrimination',
  privacy: '/privacy',
};
type AboutPage = keyof typeof ABOUT_PATHS;
const POLICIES: AboutPage[] = ['accessibility', 'legal', 'nondiscrimination', 'privacy'];
const ALL_FIVE: AboutPage[] = ['aboutUs', ...POLICIES];
const NOTICE = '/documents/nondiscrimination-notice.pdf';

/**
 * The others are spread last and so win over a page of the same name. ZEK, for instance, asks for
 * all five pages but replaces the nondiscrimination page with its PDF notice.
 */
function about(host: Site, pages: AboutPage[], others?: ExternalUrls['about']): ExternalUrls {
  return { about: { ...Object.fromEntries(pages.map((page) => [page, host(ABOUT_PATHS[page])])), ...others } };
}

const dentalRisk = site('assessment.dental-risk.example');
const dentalFees = site('www.dental-fees.example');

/**
 * With 'quillon-b8n5t2' the assessment path is '/quillon-b8n5t2' and the fees path
 * '/c20/get_fees.cgi'; in Spanish they become '/quillon-b8n5t2-sp' and '/c20sp/get_fees.cgi'.
 * Without a fee token the cost estimator is left undefined, while the assessment still works.
 */
function dental(assessment: string, brand: string, { host = dentalRisk, spanish = false } = {}): ExternalUrls {
  const { dentalFeeToken: g2dtoken } = vendorSettings;
  const fees = dentalFees(`/${spanish ? 'c20sp' : 'c20'}/get_fees.cgi`);
  return {
    benefits: {
      dentalAssessment: host(`/${assessment}${spanish ? '-sp' : ''}`),
      dentalCostEstimator: g2dtoken ? injectQueryParams(fees, { brand, g2dtoken }) : undefined,
    },
  };
}

function brandMap(
  english: ExternalUrls,
  spanish?: ExternalUrls,
  environments: readonly Environment[] = RELEASE_ENVIRONMENTS,
): AppConfigMap {
  const table = (externalUrls: ExternalUrls) => forEnvironments(environments, () => ({ externalUrls }));
  // Spanish links are laid over the English ones, so a brand lists only those that differ. With no
  // Spanish links, no second table is passed.
  return createDefaultAppConfigContextMap(table(english), spanish && table(deepmerge(english, spanish)));
}

const QOV_ASSESSMENT = 'brevant-k4m2x9';

function qovMap(aboutPages: ExternalUrls): AppConfigMap {
  const care = { headwayVirtualCare: site('book.virtual-therapy.example')('/brevant') };
  return brandMap({ ...aboutPages, ...dental(QOV_ASSESSMENT, 'BRVT'), care }, undefined, COMMERCIAL_ENVIRONMENTS);
}

function mlvMap(claims?: ExternalUrls['claims']): AppConfigMap {
  const table = (spanish: boolean) => {
    const host = site('melvane.dental-risk.example');
    const links = { ...about(melvaneSite, ALL_FIVE), ...dental('melvane-p7d3w1', 'MLVN', { host, spanish }) };
    // The claim form is added only in the listed environments; elsewhere, and for members without
    // one, the plain links are used. Both languages get the same form.
    return forEnvironments(COMMERCIAL_ENVIRONMENTS, (environment) => ({
      externalUrls: claims && CLAIM_FORM_ENVIRONMENTS.includes(environment) ? { ...links, claims } : links,
    }));
  };
  return createDefaultAppConfigContextMap(table(false), table(true));
}

/**
 * Puts a folder before each path: brevantPages('/ga')('/privacy') asks brevantSite for
 * '/ga/privacy'.
 */
const brevantPages =
  (folder: string): Site =>
  (path) =>
    brevantSite(`${folder}${path}`);
const arvelleKansas = site('www.arvellekansas.example');
const arvelle = site('www.arvelle.example');
const northCarolina = site('www.tarnelrosken-nc.example');
const plimsa = site('www.plimsa.example');
const zentrova = site('www.zentrova.example');
const quillonPages = about(quillonSite, ['aboutUs', 'privacy']);
const ziruNotice = { nondiscrimination: brevantSite(`/ga${NOTICE}`) };

/** Each gives the map of a brand for the member's state. */
const brandConfigs: Partial<Record<Brand, (state?: string) => AppConfigMap>> = {
  // The only entry that looks at the state: MA adds a claim form.
  [Brand.MLV]: (state) =>
    mlvMap(
      state === State.MA
        ? { claimsNonKvrsMedicalForm: '{host}efssites/dam/doc/Melvane_Medical_Claims_Form_MA.pdf' }
        : undefined,
    ),
  // This brand's assessment is the '-sp' page in its only table, so it needs no Spanish one.
  [Brand.QOV_ES]: () => brandMap({ benefits: { dentalAssessment: dentalRisk(`/${QOV_ASSESSMENT}-sp`) } }),
  // The notice is repeated for Spanish because ALL_FIVE would otherwise put the page under
  // '/es/ga' over it in the merge.
  [Brand.ZIRU]: () =>
    brandMap(about(brevantPages('/ga'), ALL_FIVE, ziruNotice), about(brevantPages('/es/ga'), ALL_FIVE, ziruNotice)),
  [Brand.ZEK]: () => brandMap(about(zentrova, ALL_FIVE, { nondiscrimination: zentrova(NOTICE) })),
  [Brand.ZUN]: () => brandMap(about(brevantSite, ALL_FIVE), about(brevantPages('/es'), ALL_FIVE)),
  [Brand.TRWLPE]: () => brandMap(about(site('medicare.tarnelrosken-kc.example'), POLICIES)),
  [Brand.TRWLMU]: () => brandMap(about(site('medicare.tarnelrosken-ks.example'), POLICIES)),
  [Brand.VOSKAN]: () => brandMap(about(site('www.vosk.example'), ['aboutUs'])),
  [Brand.XEV]: () => brandMap({ ...quillonPages, ...dental('quillon-b8n5t2', 'QLTA') }),
  [Brand.XEVRT]: () => brandMap({ ...quillonPages, ...dental('quillon-r3h6c4', 'QLTR') }),
  [Brand.XOLMIR]: () => brandMap(about(site('www.xolmir.example'), ['aboutUs'])),
  [Brand.NAPV]: () =>
    brandMap(
      about(arvelleKansas, [...POLICIES, 'contactUs'], {
        nondiscrimination: arvelleKansas(NOTICE),
        wasteFraudAbuse: fraudReportingSite(),
      }),
    ),
  [Brand.NAPQ]: () =>
    brandMap(about(site('www.arvellemissouri.example'), ['aboutUs', 'accessibility', 'legal', 'privacy'])),
  [Brand.ARVELLA]: () => brandMap(about(arvelle, ['legal', 'privacy'], { nondiscrimination: arvelle(NOTICE) })),
  // The nondiscrimination link leads to the privacy page here.
  [Brand.NAPY]: () =>
    brandMap(
      about(northCarolina, ['aboutUs', 'legal', 'privacy'], { nondiscrimination: northCarolina(ABOUT_PATHS.privacy) }),
    ),
  [Brand.PLM]: () => brandMap(about(plimsa, ALL_FIVE, { nondiscrimination: plimsa(NOTICE) })),
  [Brand.DOVREL]: () => brandMap(about(dovrelSite, ALL_FIVE)),
  [Brand.DOVKEN]: () => brandMap(about(site('www.dovrelqjv.example'), ALL_FIVE)),
};

/**
 * An undefined state takes the second branch, so signed-out members get the '/ca' pages.
 */
function qovConfig(state?: string): AppConfigMap {
  return qovMap(
    state === State.NY
      ? about(site('www.brevanttarnel.example'), ALL_FIVE)
      : about(brevantPages('/ca'), ['aboutUs', 'privacy']),
  );
}

/** Signed-out members, and brands without links of their own, get those of the parent brand. */
export function getCommercialAppConfigMap(brand: Brand | undefined, state: string | undefined): AppConfigMap {
  // QOV itself has no entry in the table and arrives at qovConfig by the same fallback as an
  // undefined brand, with the state passed along.
  return ((brand && brandConfigs[brand]) ?? qovConfig)(state);
}
