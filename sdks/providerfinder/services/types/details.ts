/*
 * Describes what is asked and answered about one provider or a few: details, comparison,
 * locations, plans, affiliations, rules and error reports. ProviderParams carries the plan and
 * place, and is shared by the details and the comparison so that both look a provider up on the
 * same terms. Many answers reuse wire types through Pick and Omit, so a change in the wire types
 * shows up here at compile time.
 */
import type { Brand, ProviderFinder, State } from '@core/models';

import type {
  CodeName,
  ProviderRulesResponse,
  ProviderSpecialty,
  ProviderTier,
  VisibilityRule,
  WireProviderLocation,
} from '../wire';
import type { Provider, ProviderAddress, ProviderDetails } from './provider';
import type { EycProcedureCriteria, MemberCriteria, OutputFlags, SearchLocation } from './search';

/** The plan and place that a provider is looked up for. */
export interface ProviderParams {
  alphaPrefix?: string;
  location?: SearchLocation;
  memberCriteria: MemberCriteria;
  networks?: string[];
  outputFlags?: OutputFlags;
  /**
   * The union with string also admits brand codes that the Brand type does not list, so do not
   * switch over it without a default.
   */
  searchCriteria: { brandCode?: Brand | string; coverageType?: string; planStateCode?: string };
}

/** A provider as a list, the care team or a link names them. */
export type ListedProvider = Partial<Provider> & Pick<Provider, 'address' | 'id' | 'providerName'>;

export interface ProviderDetailsRequest {
  params: ProviderParams;
  provider: ListedProvider;
}

export interface ProviderDetailsResult {
  provider: ProviderDetails;
  rules: VisibilityRule[];
}

export interface ProviderComparisonRequest {
  /**
   * One plan and place for the whole comparison; it cannot differ from provider to provider.
   */
  params: ProviderParams;
  providers: ProviderDetailsRequest['provider'][];
}

/**
 * Unlike ProviderDetailsResult it brings no visibility rules.
 */
export interface ProviderComparison {
  providers: ProviderDetails[];
}

export interface ProviderLocationsRequest {
  address: ProviderAddress;
  coverageType?: string;
  location?: SearchLocation;
  memberCriteria: MemberCriteria;
  providerId: string;
  providerName?: string;
  providerTypes?: string[];
}

/**
 * The wire's addressTwo has no place of its own here; the second line belongs in address.
 */
export interface ProviderLocation extends Omit<WireProviderLocation, 'addressTwo'> {
  address: ProviderAddress & { accessible?: boolean };
  officeFeatures?: CodeName[];
  officeServices?: CodeName[];
  open24Hours?: boolean;
  visionServices?: CodeName[];
}

export interface ProviderLocations {
  providerLocations: ProviderLocation[];
}

export interface ProviderPlansRequest {
  addressId?: string;
  brand?: string;
  memberCriteria: MemberCriteria;
  providerId: string;
  stateCodes?: string[];
}

export interface ProviderPlans {
  insurancePlanCategories: { insurancePlanCategory: CodeName; planNames: string[] }[];
}

export interface ProviderAffiliationsRequest {
  addressId?: string;
  alphaPrefixes?: string[];
  contractUid?: string;
  location?: SearchLocation;
  memberCriteria?: MemberCriteria;
  providerId: string;
  providerNetworkIds?: string[];
  providerTypeCodes?: string[];
  sortBy?: ProviderFinder.AffiliationsSort;
}

export interface AffiliatedProvider {
  address: Pick<
    ProviderAddress,
    'addressId' | 'city' | 'latitude' | 'longitude' | 'state' | 'streetAddress1' | 'zipCode'
  >;
  categoryCode?: string;
  id: string;
  /**
   * The object itself is required and only its tiers may be missing, so performance.tiers can be
   * read without a check on performance.
   */
  performance: { tiers?: ProviderTier[] };
  providerName: string;
  providerTypes: CodeName[];
  specialty: Pick<ProviderSpecialty, 'taxonomies'>;
  titles?: string[];
  typeCodes: string[];
}

export interface ProviderAffiliations {
  providers: AffiliatedProvider[];
}

/**
 * Every field is optional, so the compiler accepts even an empty request and will not notice a
 * criterion that was forgotten. Take care with state and searchState, which are separate fields.
 */
export interface ProviderRulesRequest {
  brand?: string;
  careType?: string;
  contractUid?: string;
  coverage?: string;
  eycProcedureCriteria?: EycProcedureCriteria;
  isCaHmo?: boolean;
  isEyc?: boolean;
  mbrUid?: string;
  network?: string;
  planCategory?: string;
  prefix?: string;
  productType?: string;
  providerTypeCodes?: string[];
  searchState?: State | string;
  soctCriteria?: object;
  speciality?: string[];
  standAloneDental?: boolean;
  state?: string;
  taxonomy?: string[];
  useTaxonomy?: boolean;
}

export interface ProviderRules extends Omit<ProviderRulesResponse, 'pillFilter'> {
  /**
   * Extends the wire's filter with groupAffiliation, which the app adds. Both the filter and the
   * flag may be missing.
   */
  pillFilter?: ProviderRulesResponse['pillFilter'] & { groupAffiliation?: boolean };
  showAcceptsMedicaid?: boolean;
  showAcceptsNewPatient?: boolean;
  showAffiliation?: boolean;
}

/**
 * CommercialIncorrectProviderConfigAdapter copies these ids to providerNetworks for the wire.
 */
export interface IncorrectProviderConfigRequest {
  providerNetworkIds?: string[];
}

/**
 * The correction, the name and the phone number are required; the email fields and the provider's
 * data are not.
 */
export interface IncorrectProviderReport {
  brandCode?: string;
  correctedInformation: string;
  emailAddress?: string;
  emailList?: string[];
  firstName: string;
  lastName: string;
  phoneNumber: string;
  providerInformation?: Pick<Provider, 'address' | 'email' | 'nationalProviderIds' | 'providerName'>;
}
