import type { CodeName, VisibilityRule } from './common';
import type { ProviderTier, Taxonomy, WireAddress, WireProviderDetail } from './provider';

export interface ProviderDetailsResponse {
  providerDetail: WireProviderDetail;
  ruleList?: VisibilityRule[];
}

export interface ProviderComparisonResponse {
  providerDetail: WireProviderDetail[];
}

/** Its address lies flat in the record. */
export interface WireProviderLocation extends WireAddress {
  adaAccessibilityList?: CodeName[];
  officeFeature?: CodeName[];
  officeService?: CodeName[];
  physicalDisabilityInd?: boolean;
  visionService?: CodeName[];
}

export interface ProviderLocationsResponse {
  locations: WireProviderLocation[];
}

export interface ProviderPlansResponse {
  insurancePlans: (CodeName & { plans: string[] })[];
}

export interface ProviderAffiliationsResponse {
  providerList: {
    addressSummary: {
      addressIdentifier: string;
      addressLine1Text?: string;
      cityName?: string;
      latitude?: string;
      longitude?: string;
      postalCode?: string;
      stateCode?: string;
    };
    performance?: { tier?: ProviderTier[] };
    provCategoryCode?: string;
    provTypeCodeList: CodeName[];
    providerIdentifier: string;
    providerName: string;
    specialtyList?: Taxonomy[];
    titleList?: string[];
  }[];
}

export interface ProviderRulesResponse {
  isMyKorrin?: boolean;
  pillFilter?: { groupaffiliation?: boolean; [filter: string]: unknown };
  showAcceptMedicaid?: boolean;
  showAcceptNewPatient?: boolean;
  /** The back end spells it so. */
  showAffialition?: boolean;
  showTransportation?: boolean;
}
