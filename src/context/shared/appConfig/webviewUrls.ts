/*
 * Finds the address that a web-view key opens for a given app configuration. A key is first looked
 * up among the configured links, and only if it is not listed there is it tried as a page of the
 * member portal. getWebviewUrl adds the handling of a sandbox run to that result, while
 * getWebviewHosts goes through the same configured links to tell which sites a web view may reach.
 */
import { VendorURLConfig, WebviewURLConfig } from '@core/models';
import { originalUrl, settings } from '@platform/settings';
import { AboutURLConfig } from '@sdks/about/contract';
import { AuthURLConfig } from '@sdks/auth/contract';
import { BenefitsURLConfig } from '@sdks/benefits/contract';
import { CareURLConfig } from '@sdks/care/contract';
import { ClaimsUrlConfig } from '@sdks/claims/contract';
import { ColdStateURLConfig } from '@sdks/coldstate/contract';
import { DashboardUrlConfig } from '@sdks/dashboard/contract';
import { DocumentsUrlConfig } from '@sdks/documents/contract';
import { MessageCenterUrlConfig } from '@sdks/messagecenter/contract';
import { MyHealthDashboardURLConfig } from '@sdks/myhealthdashboard/contract';
import { MyHealthRecordsURLConfig } from '@sdks/myhealthrecords/contract';
import { ProviderFinderURLConfig } from '@sdks/providerfinder/contract';

import { fraudReportingSite, tavrinSite } from './sites';
import type { AppConfig } from './types';

/**
 * Stands for the current back end and stays in the returned address for the caller to fill in. The
 * checks below use startsWith, so a configured link must have it at the very beginning.
 */
const HOST = '{host}';

/** The keys that open a configured link. Of a page that every insurer has, our own stands in where the brand has none. */
function configuredLinks({ employeeAssistanceProgram, externalUrls, larkAppLink }: AppConfig) {
  // Each group may be absent from a brand's links, hence the optional chaining throughout the
  // table.
  const { about, auth, benefits, care, claims, covid, myHealthRecords, providerFinder } = externalUrls;
  // These three are worked out ahead because the about pages and the signed-out pages share them,
  // and the California entry appends its anchor to the privacy address.
  const legal = about?.legal ?? tavrinSite('/terms-of-use');
  const nondiscrimination = about?.nondiscrimination ?? tavrinSite('/nondiscrimination');
  const privacy = about?.privacy ?? tavrinSite('/privacy');
  // Entries without a fallback may hold undefined, and they still have to be listed. Their
  // presence tells lookUp that the key is a configured link which this brand lacks. If
  // DashboardUrlConfig.MEDICAID_RENEWAL were left out when there is no renewal link, it would pass
  // for a portal page, since its value is also in portalKeys.
  return new Map<string, string | undefined>([
    [AboutURLConfig.ABOUT_US, about?.aboutUs ?? tavrinSite('/about-us')],
    [AboutURLConfig.ACCESSIBILITY, about?.accessibility ?? tavrinSite('/accessibility')],
    [AboutURLConfig.CALIFORNIA_PRIVACY_POLICY, `${privacy}#california-privacy-policy`],
    [AboutURLConfig.FAQ, about?.faq],
    [AboutURLConfig.LEGAL, legal],
    [AboutURLConfig.NONDISCRIMINATION, nondiscrimination],
    [AboutURLConfig.PRIVACY, privacy],
    [AboutURLConfig.REBRANDING_ALERT_FAQ, about?.rebrandingAlertFaq],
    [AboutURLConfig.WASTE_FRAUD_ABUSE, about?.wasteFraudAbuse ?? fraudReportingSite()],
    [AuthURLConfig.OKTA_LOGIN, auth?.oktaLogin],
    [AuthURLConfig.OKTA_LOGIN_CONTACT_UPDATE, tavrinSite('/update-contact-details')],
    [BenefitsURLConfig.DENTAL_ASSESSMENT, benefits?.dentalAssessment],
    [BenefitsURLConfig.DENTAL_COST_ESTIMATOR, benefits?.dentalCostEstimator],
    [BenefitsURLConfig.EMPLOYEE_ASSISTANCE_PROGRAM, employeeAssistanceProgram.url],
    [CareURLConfig.HEADWAY_VIRTUAL_CARE, care?.headwayVirtualCare],
    [CareURLConfig.SYMPTOM_CHECKER, care?.symptomChecker],
    [CareURLConfig.VIRTUAL_CARE_SSO_REDIRECT, covid?.virtualCareRedirectUrl],
    [ClaimsUrlConfig.NON_KVRS_CLAIM_SUBMISSION_REQUIREMENTS, tavrinSite('/claims/requirements')],
    [ClaimsUrlConfig.NON_KVRS_MEDICAL_FORM, claims?.claimsNonKvrsMedicalForm ?? tavrinSite('/forms/medical-claim.pdf')],
    [ColdStateURLConfig.BABEL_SHEET, tavrinSite('/language-assistance.pdf')],
    [ColdStateURLConfig.NON_DISCRIMINATION, nondiscrimination],
    [ColdStateURLConfig.PRIVACY_POLICY, privacy],
    [ColdStateURLConfig.TERMS_OF_USE, legal],
    [ColdStateURLConfig.VISIT_WEBSITE, about?.visitWebsite ?? tavrinSite()],
    [DashboardUrlConfig.MEDICAID_RENEWAL, benefits?.renewal],
    [MyHealthDashboardURLConfig.LARK_APP_LINK, larkAppLink],
    [MyHealthRecordsURLConfig.FAMILY_HEALTH_RECORD, myHealthRecords?.myFamilyHealthRecords],
    [ProviderFinderURLConfig.RATE_PROVIDER, providerFinder?.rateProvider],
    [ProviderFinderURLConfig.VIEW_PROVIDER_RATINGS, providerFinder?.viewProviderReviews],
    [WebviewURLConfig.COVID_RESOURCES, covid?.covidResources ?? tavrinSite('/covid-resources')],
    [WebviewURLConfig.HOT_STATE_BABEL_SHEET, tavrinSite('/language-assistance.pdf')],
  ]);
}

/** Every other key is a page of the member portal, which also signs the member on to the vendors' sites. */
const portalKeys = new Set<string>(
  [
    BenefitsURLConfig,
    CareURLConfig,
    ClaimsUrlConfig,
    DashboardUrlConfig,
    DocumentsUrlConfig,
    MessageCenterUrlConfig,
    MyHealthDashboardURLConfig,
    MyHealthRecordsURLConfig,
    ProviderFinderURLConfig,
    VendorURLConfig,
    WebviewURLConfig,
  ].flatMap((keys) => Object.values<string>(keys)),
);

/**
 * Gives undefined in two cases: a configured link that the brand lacks, and a text that is no
 * known key.
 */
function lookUp(key: string, appConfig: AppConfig): string | undefined {
  const links = configuredLinks(appConfig);
  // Tests has and not the value, so that a link held as undefined ends the search here.
  if (links.has(key)) return links.get(key);
  // Builds the path from the key itself, in lower case with each underscore or space turned into a
  // hyphen. A portal key 'SOME_PAGE' would give '{host}member/some-page'. Renaming a key's value
  // therefore changes the page it opens.
  return portalKeys.has(key) ? `${HOST}member/${key.toLowerCase().replace(/[_ ]/g, '-')}` : undefined;
}

/** The address behind a web-view key, which may begin with "{host}". Nothing for another text, or a page that the brand lacks. */
export function getWebviewUrl(key: string, appConfig: AppConfig): string | undefined {
  // In a sandbox run, an address on the back end moves to the site that tavrinSite makes:
  // '{host}member/rate-provider' is passed on as '/member/rate-provider'. The slash replaces the
  // marker because the paths after "{host}" have none of their own. Full addresses and undefined
  // go through unchanged.
  const url = lookUp(key, appConfig);
  // The sandbox's back end answers operations only, and serves its pages elsewhere.
  return settings.sandboxUrl && url?.startsWith(HOST) ? tavrinSite(url.replace(HOST, '/')) : url;
}

/** An address on each site that a web-view key can open: ours and our partners'. */
export function getWebviewHosts(appConfig: AppConfig): string[] {
  // Reads the configured links only, since portal pages begin with "{host}" and name no site.
  const links = [tavrinSite(), ...configuredLinks(appConfig).values()];
  // An empty array makes flatMap drop an entry, here a missing link or one on the back end.
  // Repeats are kept: several links on one site give several addresses, so callers should not
  // count on one per site.
  return links.flatMap((link) => (link && !link.startsWith(HOST) ? originalUrl(link) : []));
}
