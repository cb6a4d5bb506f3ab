export enum ShareHealthRecordTypes {
  HEALTH_CONDITIONS = 'Health Conditions',
  IMMUNIZATIONS = 'Immunizations & Vaccines',
  LAB_RESULTS = 'Lab Results',
  MEDICATIONS = 'Medications',
}
