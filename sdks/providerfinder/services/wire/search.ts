import type { ProviderFinder } from '@core/models';

import type { CodeName, VisibilityRule } from './common';
import type { WireAddress, WireOnsiteClinic, WireProvider } from './provider';

export interface SearchFilterOption extends CodeName {
  description?: string;
  /** The sub-options of a recognition programme. */
  options?: CodeName[];
}

/** What the results of a search can be narrowed by. A filter without options is left out. */
export type SearchFilterOptions = Partial<Record<ProviderFinder.SearchFiltersResponseKey, SearchFilterOption[]>>;

export interface SearchResponse {
  filters?: SearchFilterOptions;
  /** In miles, where nothing was found within the distance that was asked for. */
  increasedRadius?: number;
  /** The member's plan is tied to a medical group. */
  isPrimeGroupSearchResponse?: boolean;
  onsiteClinicList?: WireOnsiteClinic[];
  pageNumber: number;
  pageSize: number;
  providerList: WireProvider[];
  ruleList?: VisibilityRule[];
  /** `SearchSort` codes that this search can be sorted by. */
  sortOptions?: string[];
  totalRecords: number;
}

export interface SearchFiltersResponse {
  filters: SearchFilterOptions;
}

/** The answer of the operations that list the codes of one filter. */
export interface CodeListResponse {
  codeTypeList?: CodeName[];
}

export interface SpecialtyFiltersResponse {
  specialtyCategoryList: (CodeName & { taxonomyCodeList?: string[] })[];
}

export interface AffiliationFiltersResponse {
  providerList: {
    extendedProviderInfo?: { isEligibleForHealthSystem?: boolean };
    providerIdentifier: string;
    providerName: string;
  }[];
}

/** `addressTwo` holds city, state and ZIP code: "Oakland, CA 94607". */
export type LookupAddress = Pick<WireAddress, 'addressId' | 'addressOne' | 'latitude' | 'longitude'> & {
  addressTwo: string;
  distance?: string;
};

export interface LookupProvidersResponse {
  providers: {
    address: LookupAddress;
    id: string;
    providerName: string;
    titleList?: string[];
    typeCodes?: string[];
  }[];
}

export interface ProviderFeaturesResponse {
  providers: {
    address: LookupAddress;
    code: string;
    name: string;
    providerTypes?: string[];
    titleList?: string[];
  }[];
}

export interface LookupMetadataResponse {
  areaOfExpertises?: CodeName[];
  officeServices?: CodeName[];
}

export interface LookupSpecialty extends CodeName {
  /** Present where `code` is a taxonomy: the specialty categories that it belongs to. */
  categories?: string[];
  providerTypes: string[];
}

export interface WireProcedure {
  procedureCode: CodeName & { description?: string };
  providerCategoryCode: { code: ProviderFinder.ProcedureProviderCategoryCode };
}

export interface SmartSearchResponse {
  procedures?: WireProcedure[];
  smartSearchRequestId?: string;
  specialties?: LookupSpecialty[];
  /** Where rides to care can be arranged. */
  transportationLocation?: string[];
}

/** One list for each kind of search that was asked for. */
export interface LookupSearchResponse {
  metadata?: LookupMetadataResponse;
  providers?: LookupProvidersResponse['providers'];
  smartSearch?: SmartSearchResponse;
}

export interface WireSuggestionCriteria {
  acceptsNewPatient?: boolean;
  genderList?: string[];
  languageList?: string[];
  procedure?: { name?: string };
  providerName?: string;
  providerTypeCodes?: string[];
  specialtyCategoryList?: string[];
  taxonomyList?: string[];
}

export interface SuggestionResponse {
  locationDetails: {
    city?: string;
    countyCode?: string;
    displayName?: string;
    distance?: string;
    latitude?: string;
    locationType?: ProviderFinder.SuggestionLocationType;
    longitude?: string;
    stateCode?: string;
    zipCode?: string;
  };
  suggestionList: {
    criteria: WireSuggestionCriteria;
    medicalCode?: string;
    metaData?: { medicalTypeCode?: string; providerCategoryCode?: ProviderFinder.ProcedureProviderCategoryCode };
    procedureCode?: string;
    score?: number;
    text: string;
    type: ProviderFinder.SuggestionItemType;
  }[];
}

export interface SpecialtyCheckResponse {
  data: { totalRecords: number };
}

export interface AssistanceResponse {
  /** What the words of a query were taken for. */
  terms: { text: string; type: ProviderFinder.AssistanceType }[];
}

export interface TaxonomyCodesResponse {
  provTypes?: string[];
  specialtyCategories?: string[];
  taxonomies?: string[];
}
