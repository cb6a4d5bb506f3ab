export enum BenefitsCategoryName {
  BENEFITS_DETAILS = 'BENEFITS_DETAILS',
  ESSENTIAL_BENEFITS = 'ESSENTIAL_BENEFITS',
  SUPPLEMENTAL_BENEFITS = 'SUPPLEMENTAL_BENEFITS',
}

export enum BenefitQueryTypes {
  CATEGORY_QUERY = 'CATEGORY_QUERY',
  SEARCH_QUERY = 'SEARCH_QUERY',
}

export enum FilterGroupId {
  PROVIDER_NETWORK = 'PROVIDER_NETWORK',
  SERVICE_LOCATION = 'SERVICE_LOCATION',
}

export enum BenefitsNlpCategoryKey {
  EMERGENCY_CARE_VISITS = 'Emergency Care',
  MENTAL_HEALTH_SERVICES = 'Mental Health',
  OFFICE_VISITS = 'Office Visits',
  PREVENTIVE_CARE = 'Preventive Services',
  THERAPIES = 'Therapy Services',
  URGENT_CARE = 'Urgent Care',
}
