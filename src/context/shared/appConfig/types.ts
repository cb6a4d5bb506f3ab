import type { Environment, Language } from '@core/models';

export enum LoginStatus {
  COLD_STATE = 'COLD_STATE',
  HOT_STATE = 'HOT_STATE',
}

/** Each is a web address, or "{host}" followed by a path on the current back end. A brand may lack any of them. */
type Links<TName extends string> = Partial<Record<TName, string>>;

export interface ExternalUrls {
  about?: Links<
    | 'aboutUs'
    | 'accessibility'
    | 'contactUs'
    | 'faq'
    | 'legal'
    | 'nondiscrimination'
    | 'privacy'
    | 'rebrandingAlertFaq'
    | 'visitWebsite'
    | 'wasteFraudAbuse'
  >;
  auth?: Links<'oktaLogin'>;
  benefits?: Links<'address' | 'dentalAssessment' | 'dentalCostEstimator' | 'renewal'>;
  care?: Links<'headwayVirtualCare' | 'reroRaro' | 'symptomChecker' | 'virtualVisit'>;
  claims?: Links<'claimsNonKvrsMedicalForm'>;
  covid?: Links<'covidResources' | 'virtualCareRedirectUrl'>;
  myHealthRecords?: Links<'myFamilyHealthRecords' | 'myFamilyHealthRecordsWebview'>;
  providerFinder?: Links<'rateProvider' | 'viewProviderReviews'>;
}

export interface VendorConfig {
  appsFlyer: { appId: string; customDomains: string[] };
  apptentive: { key: string; signature: string };
  employeeAssistanceProgram: { url: string };
  google: { maps: { apiKey: string; url: string }; wallet: { issuerId: string } };
  larkAppLink: string;
  quantumMetric: { key: string; subscriptionId: string; url: string };
}

export interface AppConfig extends VendorConfig {
  /** In bytes, for one file of a message, and for all attachments of one claim or message together. */
  attachmentUploadSize: { singleFileLimit: number; totalFilesLimit: number };
  brightcove: { accountId: string; policyKey: string };
  externalUrls: ExternalUrls;
  /** In milliseconds. */
  keepAliveInterval: number;
  medallia: { medalliaKey: string };
  /** The origin of the brand's member portal, on the Tolva line. */
  portalOrigin?: string;
}

/** What a brand or state says for itself. The defaults supply the rest. */
export type BrandConfig = Pick<AppConfig, 'externalUrls' | 'portalOrigin'>;

export type EnvironmentTable = Partial<Record<Environment, BrandConfig>>;

export type AppConfigMap = Record<LoginStatus, Record<Language, EnvironmentTable>>;
