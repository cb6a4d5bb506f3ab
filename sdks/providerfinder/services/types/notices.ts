import type { ProviderFinder } from '@core/models';

import type {
  AlertsResponse,
  CodeName,
  CostDisclaimers,
  DisclaimersResponse,
  StructuredText,
  VisibilityRule,
} from '../wire';
import type { MemberCriteria } from './search';

export interface AlertsRequest {
  brand?: string;
  memberCriteria: MemberCriteria;
  planCategory?: string[];
  prefix?: string;
  procedureCode?: string;
  providerFlags?: string[];
  providerTypeCodes?: string[];
  screen: 'details' | 'landing' | 'results';
  searchStateCode?: string;
  taxonomies?: string[];
  underwritingStateCode?: string;
}

export interface Alerts extends Omit<AlertsResponse, 'pageAlerts'> {
  pageAlerts: ProviderFinder.AlertId[];
}

export interface DisclaimersRequest {
  resultHasProviderPdtKey?: boolean;
  rules?: VisibilityRule[];
  scenario?: ProviderFinder.SearchScenario;
}

export interface Disclaimers {
  dataDisclaimers: ProviderFinder.DisclaimerId[];
  messages: ProviderFinder.DisclaimerId[];
  tabDisclaimers: ProviderFinder.DisclaimerId[];
}

export interface LegacyDisclaimers extends DisclaimersResponse {
  dataDisclaimers?: CostDisclaimers['dataDisclaimer'];
  tabDisclaimers?: CostDisclaimers['tabDisclaimer'];
}

export interface ScenarioAlertsRequest {
  groupId?: string;
  memberCriteria?: MemberCriteria;
  memberUnit?: string;
  providerTypeCodes?: string[];
  scenario?: ProviderFinder.SearchScenario;
  state?: string;
}

export interface ScenarioAlerts {
  scenarioAlerts: { id: string; pages: string[]; screens: string[] }[];
}

export interface HealthwiseContentRequest {
  procedureCodes?: string[];
  providerTypeCodes?: string[];
  specialtyCodes?: string[];
  taxonomies?: string[];
}

interface HealthwiseEntry {
  isHealthwiseContent?: boolean;
  specialityCode?: string;
  taxonomyCode?: string;
}

export interface HealthwiseContents {
  /** Each `description` is HTML. */
  healthwiseContents: (HealthwiseEntry & { code: CodeName & { description?: string } })[];
}

export interface HealthwiseDescriptionRequest {
  procedureCodes?: string[];
  providerTypeCodes?: string[];
  specialtyCategoryCodes?: string[];
  taxonomyCodes?: string[];
}

export interface HealthwiseDescriptions {
  healthwiseDescription: (HealthwiseEntry & {
    code?: string;
    description?: string;
    name?: string;
    structuredDescription?: StructuredText[];
  })[];
}

export interface BenefitDetail {
  externalVendor?: string;
  limit?: number;
  name: string;
  remaining?: number;
  spent?: number;
}

export interface SearchResultFeedback {
  betaVersionFeedback: string;
  primaryTaskFeedback: boolean;
  suggestionFeedback: string;
}
