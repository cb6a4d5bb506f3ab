export enum AssistanceType {
  ANAGRAM = 'anagram',
  ANATOMY = 'anatomy',
  CONDITION = 'condition',
  GENDER = 'gender',
  LANGUAGE = 'language',
  LOCATION = 'location',
  MEDICAL_CODE = 'medicalCode',
  NPI = 'npi',
  PROCEDURE = 'procedure',
  PROFESSION = 'profession',
  PROVIDER = 'provider',
  SPECIALTY = 'specialty',
  SYMPTOM = 'symptom',
  TAXONOMY = 'taxonomy',
  TREATMENT_CATEGORY_CODE = 'tcc',
}

export enum SuggestionItemType {
  MEDICAL_CODE = 'MEDICAL_CODE',
  RETAIL_PHARMACY = 'RX',
  SPECIALTY = 'SPECIALTY',
  TREATMENT_CATEGORY_CODE = 'TCC',
}

export enum SuggestionLocationType {
  CITY = 'city',
  COUNTY = 'county',
  DEFAULT = 'default',
  ZIP = 'zip',
}

export enum BehavioralIntentScenario {
  BH_CRISIS = 'BH-CRISIS',
  BH_NON_CRISIS = 'BH-NON-CRISIS',
  NON_BH_CRISIS = 'NON-BH-CRISIS',
}
