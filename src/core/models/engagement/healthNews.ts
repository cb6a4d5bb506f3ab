export enum TopicCategory {
  ARTHRITIS = 'ARTHRITIS',
  DENTAL_CONDITIONS = 'DENTAL_CONDITIONS',
  DENTAL_PROCEDURES = 'DENTAL_PROCEDURES',
  EXERCISE = 'EXERCISE',
  FAMILY_HEALTH = 'FAMILY_HEALTH',
  HEALTHY_BABY = 'HEALTHY_BABY',
  HEALTHY_EATING = 'HEALTHY_EATING',
  MIND_BODY = 'MIND_BODY',
  NEW = 'NEW',
  ORAL_CARE_PREVENTION = 'ORAL_CARE_PREVENTION',
  ORAL_HEALTH_AGE_STAGE = 'ORAL_HEALTH_AGE_STAGE',
  ORAL_HEALTH_MEDICAL_CONDITIONS = 'ORAL_HEALTH_MEDICAL_CONDITIONS',
  ORAL_HEALTH_RISKS = 'ORAL_HEALTH_RISKS',
  PAIN = 'PAIN',
  RESPIRATORY_CARE = 'RESPIRATORY_CARE',
  SLEEP = 'SLEEP',
  SPINAL_CARE = 'SPINAL_CARE',
}

/** Categories that the app adds to the back end's. */
export enum TopicPseudoCategory {
  CARE_MANAGER = 'CARE_MANAGER',
  COVID19 = 'COVID-19',
  DENTAL = 'DENTAL',
  MORE = 'MORE',
  OTHER = 'OTHER',
  TRENDING = 'TRENDING',
}

export enum HealthNewsAuthor {
  HEALTHWISE = 'Healthwise',
  MEREDITH = 'Meredith',
}

/** Links write the name in lower case. */
export const isHealthwise = (author: unknown): boolean => /^healthwise$/i.test(String(author));

export const dentalHealthNewsAuthors: readonly string[] = ['Fluent'];

export const dentalHealthNewsContentTypes: readonly string[] = ['dental-article', 'dental-video'];

export const hideActionsForCategoryId: readonly string[] = ['dental-health-assessment-recommendation'];
