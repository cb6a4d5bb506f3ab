import type { Brand, ProviderFinder } from '@core/models';

import type { LookupSearchType } from '../enums';
import type {
  AffiliationFiltersResponse,
  CodeName,
  LookupSpecialty,
  SearchFilterOptions,
  SearchResponse,
  VisibilityRule,
  WireSuggestionCriteria,
} from '../wire';
import type { OnsiteClinic, Provider, ProviderAddress } from './provider';

/** Whom a request is about. Without an id it is the member who signed in. */
export interface MemberCriteria {
  contractUid?: string;
  coverageUid?: string;
  isFuturePlan?: boolean;
  mbrContractIndex?: string;
  mbrUid?: string;
}

/** The place that is searched around. A request may add the radius. */
export interface SearchLocation {
  city?: string;
  county?: string;
  /** In miles. Without it the service takes its default. */
  distance?: number;
  /** Of a place whose name depends on the app's language. */
  kind?: 'device' | 'home';
  latitude?: number;
  longitude?: number;
  /** What the location field shows. */
  name?: string;
  state?: string;
  stateCode?: string;
  zipCode?: string;
}

export interface OutputFlags {
  imposeAddressConsolidation?: boolean;
  improveSearchCriteria?: boolean;
  includeAllNetworks?: boolean;
  includePrimeGroupSearch?: boolean;
  includeProviderNetworks?: boolean;
  includeReviewRatings?: boolean;
  includeSpfInfo?: boolean;
  includeTaxonomy?: boolean;
  includeVisibilityRules?: boolean;
}

export interface MiscFilter {
  providerFlags?: string[];
  /** Names of recognitions set to true, besides the fields below. */
  recognition?: {
    centerOfExcellenceOnly?: boolean;
    /** Each is a code, an underscore and a name. */
    corventaCodes?: string[];
    providerTier?: string;
    [name: string]: boolean | string | string[] | undefined;
  };
  recognitionCodes?: string[];
  /** From the lookup that the search was started from. */
  smartSearchRequestId?: string;
}

/** The chosen codes of a filter, by its key. */
type ChosenCodes = Partial<
  Record<
    Exclude<
      ProviderFinder.SearchFiltersResponseKey,
      'ableToServeAsPcp' | 'acceptsNewPatients' | 'onlineScheduling' | 'profile'
    >,
    string[]
  >
>;

export interface SearchCriteria extends ChosenCodes {
  ableToServeAsPcp?: boolean;
  acceptingNewPatients?: boolean;
  /** For the affiliation filters: a provider type. */
  affiliationOption?: string;
  brandCode?: Brand | string;
  hospitalAffiliationId?: string;
  includeVirtualProviders?: boolean;
  isInitialSearch?: boolean;
  licenseNumber?: string;
  miscFilter?: MiscFilter;
  npi?: string;
  onlineScheduling?: boolean;
  pcpId?: string;
  physicianAssociationId?: string;
  planStateCode?: string;
  /** The member's medical group. Absent: their own; the empty text: no preference. */
  primeGroupId?: string;
  providerName?: string;
}

/** A procedure with all its visits, priced for the member. */
export interface EycProcedureCriteria {
  procedureCode: string;
  providerCategoryCode?: ProviderFinder.ProcedureProviderCategoryCode;
  returnTypeOfProvider?: ProviderFinder.SearchProviderType;
}

export interface ProcedureCodeCriteria {
  billingType?: string;
  code: string;
  modifierCd?: string;
  posCd?: string;
  tccCategoryCd?: string;
}

export interface SearchRequest {
  alphaPrefix?: string;
  eycProcedureCriteria?: EycProcedureCriteria;
  location?: SearchLocation;
  medicalCodeCriteria?: { billingType?: string; code: string };
  memberCriteria?: MemberCriteria;
  networks?: string[];
  outputFlags?: OutputFlags;
  pageNumber?: number;
  pageSize?: number;
  procedureCodeCriteria?: ProcedureCodeCriteria;
  /** What the member searched for, in their words. It is not sent. */
  query?: string;
  scenario?: ProviderFinder.SearchScenario;
  searchCriteria?: SearchCriteria;
  /** A `SearchSort`, or another order that the back end offers. */
  sortBy?: string;
  source?: ProviderFinder.SearchSource;
}

export interface SearchResult extends Omit<SearchResponse, 'onsiteClinicList' | 'providerList' | 'ruleList'> {
  isPrimeGroupSearchResponse: boolean;
  onsiteClinics: OnsiteClinic[];
  providers: Provider[];
  rules: VisibilityRule[];
}

/** What the members' requests for codes have in common. */
export interface FilterCodesRequest {
  brand?: string;
  contractUid?: string;
  mbrContractIndex?: string;
  mbrUid?: string;
  prefix?: string;
}

export interface AffiliationFilter {
  extendedProviderInfo?: AffiliationFiltersResponse['providerList'][number]['extendedProviderInfo'];
  id: string;
  providerName: string;
}

export interface SpecialtyFilter extends CodeName {
  taxonomyCodeList?: string[];
  taxonomyCodes?: string[];
}

export interface SearchFilters {
  filters: SearchFilterOptions;
}

export type LookupProviderAddress = Pick<
  ProviderAddress,
  'addressId' | 'city' | 'distance' | 'latitude' | 'longitude' | 'state' | 'streetAddress1' | 'zipCode'
>;

/** A provider found while the member types. */
export interface LookupProvider {
  address: LookupProviderAddress;
  /** The name as the back end writes it. */
  fullName: string;
  id: string;
  providerName: string;
  titles?: string[];
  typeCodes?: string[];
}

export interface FeaturesProvider extends Omit<LookupProvider, 'typeCodes'> {
  providerTypes?: string[];
}

export interface FeaturesSearchRequest {
  brand?: string;
  location?: SearchLocation;
  searchText: string;
  searchType?: LookupSearchType | ProviderFinder.ProviderSearchType;
}

export interface LookupProvidersRequest {
  brand?: string;
  location?: SearchLocation;
  memberCriteria?: MemberCriteria;
  providerName: string;
  providerTypeCodes?: string[];
}

export interface MetadataRequest {
  location?: SearchLocation;
  searchTerm: string;
}

export interface SearchMetadata {
  areasOfExpertise?: CodeName[];
  officeServices?: CodeName[];
}

export interface SmartSearchRequest {
  location?: SearchLocation;
  memberCriteria?: MemberCriteria;
  providerTypeCodes?: string[];
  searchTerm: string;
}

/** A procedure that a lookup or a quick link offers. */
export interface Procedure extends CodeName {
  providerCategoryCode: { code: ProviderFinder.ProcedureProviderCategoryCode };
}

export interface SmartSearchResult {
  procedures?: Procedure[];
  smartSearchRequestId?: string;
  specialties?: LookupSpecialty[];
  transportationLocation?: string[];
}

/** One request for everything that the search field lists. */
export interface LookupSearchRequest {
  brand?: string;
  location?: SearchLocation;
  memberCriteria?: MemberCriteria;
  query: string;
  searchTypes: LookupSearchType[];
}

export interface LookupSearchResult extends SearchMetadata, SmartSearchResult {
  providers: LookupProvider[];
}

export interface MedicalCodesRequest {
  contractUid?: string;
  searchTerm: string;
}

export interface MedicalCode {
  modifierCode?: string;
  placeOfServiceCode?: string;
  proceduralCode: { code: string; description: string; type: string };
}

export interface SuggestionRequest {
  distance?: number;
  mbrContractIndex?: string;
  query: string;
}

export interface SuggestionCriteria extends WireSuggestionCriteria {
  acceptingNewPatients?: boolean;
  genderCodes?: string[];
  languages?: string[];
  specialtyCategories?: string[];
  taxonomies?: string[];
}

export interface Suggestion {
  criteria: SuggestionCriteria;
  /** Without a code, the suggestion is no procedure. */
  procedureDetails: {
    code?: string;
    criteria: WireSuggestionCriteria;
    metadata?: { procedureBillingType?: string; providerCategoryCode?: ProviderFinder.ProcedureProviderCategoryCode };
    name: string;
  };
  score?: number;
  text: string;
  type: ProviderFinder.SuggestionItemType;
}

/** The place that a free text names, or the one that is taken in its stead. */
export interface SuggestionLocation {
  city?: string;
  county?: string;
  displayName?: string;
  distance?: number;
  latitude?: number;
  locationType?: ProviderFinder.SuggestionLocationType;
  longitude?: number;
  state?: string;
  zipCode?: string;
}

export interface Suggestions {
  location: SuggestionLocation;
  suggestions: Suggestion[];
}

export interface AssistanceRequest {
  distance?: number;
  query: string;
}

export interface TaxonomyCodes {
  providerTypeCodes?: string[];
  specialtyCategoryCodes?: string[];
  taxonomyCodes?: string[];
}
