/** The affiliations that a search can be narrowed to. */
export enum FilterAffiliationType {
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
