/*
 * Holds the fixed values for narrowing a search, for the sections of provider information and for
 * sorting and filtering affiliations.
 */
import { ProviderFinder } from '@core/models';

/** The affiliations that a search can be narrowed to. */
export enum FilterAffiliationType {
  /**
   * The string values differ from the member names, so compare against the member and not its
   * name.
   */
  Group = 'physicianAssociationAffiliation',
  Hospital = 'hospitalAffiliation',
  YourMedicalGroup = 'yourMedicalGroup',
}

/** What the provider information screen shows of a provider. */
export enum ProviderInformationType {
  AFFILIATIONS = 'AFFILIATIONS',
  COUNTIES_SERVICED = 'COUNTIES_SERVICED',
  INSURANCE_PLANS = 'INSURANCE_PLANS',
  LICENSE_NUMBERS = 'LICENSE_NUMBERS',
  PHARMACY_FEATURES = 'PHARMACY_FEATURES',
  PROCEDURE = 'PROCEDURE',
  PROVIDER_REVIEWS = 'PROVIDER_REVIEWS',
  RATE_PROVIDER = 'RATE_PROVIDER',
  RECOGNITIONS = 'RECOGNITIONS',
  SERVICES = 'SERVICES',
  SPECIALTY = 'SPECIALTY',
  STATES_SERVICED = 'STATES_SERVICED',
}

const { AffiliationsSort } = ProviderFinder;

/**
 * An ordered list: distance first, then the two alphabetical orders.
 */
export const AFFILIATIONS_SORT_OPTIONS = [AffiliationsSort.Distance, AffiliationsSort.AtoZ, AffiliationsSort.ZtoA];

export const ALL_AFFILIATIONS = 'ALL';

/**
 * Both filters start from the same value, `ALL_AFFILIATIONS`, so a check against that constant
 * tells an untouched filter.
 */
export const INITIAL_AFFILIATIONS_FILTER_SELECTIONS = {
  affiliationsProviderTypeFilter: ALL_AFFILIATIONS,
  affiliationsSpecialityTypeFilter: ALL_AFFILIATIONS,
};
