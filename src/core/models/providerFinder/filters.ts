const SEARCH_FILTER_KEYS = [
  'ableToServeAsPcp',
  'acceptsNewPatients',
  'adaAccessibilityCodes',
  'areaOfExpertiseCodes',
  'cmeDesignationCodes',
  'corventaCodes',
  'dispenseTypeCode',
  'ethnicityCodes',
  'genderCodes',
  'keyRecognitionCodes',
  'languageCodes',
  'officeFeatureCodes',
  'officeServiceCodes',
  'onlineScheduling',
  'pharmacyFeatures',
  'pharmacyLevel',
  'planCareTypes',
  'profile',
  'providerTypeCodes',
  'recognitionCodes',
  'specialtyCategoryCodes',
  'taxonomyCodes',
] as const;

export type SearchFiltersResponseKey = (typeof SEARCH_FILTER_KEYS)[number];

export const pharmacyFilters = ['dispenseTypeCode', 'pharmacyFeatures', 'pharmacyLevel'] as const;

export type PharmacyFilterKey = (typeof pharmacyFilters)[number];

export const isSearchFiltersResponseKey = (key: string): key is SearchFiltersResponseKey =>
  SEARCH_FILTER_KEYS.some((known) => known === key);

export const isPharmacyFilter = (key: string): key is PharmacyFilterKey =>
  pharmacyFilters.some((known) => known === key);

export const isRadioButtonFilter = (key: string) => key === 'planCareTypes';

export const isKeySearchRecognitionFilter = (key: string) => key === 'keyRecognitionCodes';

export const isProfileFilter = (key: string) => key === 'profile';

export enum GenderPreference {
  BOTH = 'BOTH',
  FEMALE = 'FEMALE',
  MALE = 'MALE',
}
