import type { CodeName } from './common';

export interface AlertsResponse {
  /** `AlertId`s and others, in any case. */
  pageAlerts?: string[];
}

export interface CostDisclaimers {
  dataDisclaimer?: string[];
  tabDisclaimer?: string[];
}

export interface DisclaimersResponse {
  costDisclaimers: CostDisclaimers;
  /** `DisclaimerId`s and others. */
  messages: string[];
}

export interface ScenarioAlertsResponse {
  pageAlerts: { id: string; pages: string[] }[];
}

interface HealthwiseEntry {
  isHealthwiseContent?: boolean;
  specialityCode?: string;
  taxonomyCode?: string;
}

export interface HealthwiseContentResponse {
  /** The back end spells it so. */
  hwContentDesciptionList: (HealthwiseEntry & { code: CodeName & { description?: string } })[];
}

export interface StructuredText {
  text: string;
  type: 'paragraph' | 'title';
}

export interface HealthwiseDescriptionResponse {
  data: (HealthwiseEntry & {
    code?: string;
    description?: string;
    hwContent?: { json: StructuredText[] };
    name?: string;
  })[];
}

/** By the name of the limit or account. */
export type BenefitDetailResponse = Record<
  string,
  { externalVendor?: string; limit?: string; remaining?: string; spent?: string }
>;
