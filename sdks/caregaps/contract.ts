export enum CareGapFeatures {
  CARE_GAP = 'CAREGAP',
  ENGAGEMENT = 'ENGAGEMENT',
}
