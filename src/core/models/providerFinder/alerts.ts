/** Page alerts that the finder has texts for; any other id from the back end is dropped. */
export enum AlertId {
  PA_BARIATRIC_ALERT = 'PA_BARIATRIC_ALERT',
  PA_BARIATRIC_REPLACEMENT_ALERT = 'PA_BARIATRIC_REPLACEMENT_ALERT',
  PA_BEHAVIORAL_ALERT = 'PA_BEHAVIORAL_ALERT',
  PA_GANVIRE_DENTAL = 'PA_GANVIRE_DENTAL',
  PA_LIBERTY_DENTAL_NEW = 'PA_LIBERTY_DENTAL_NEW',
  PA_MORE_THAN_ONE_VISIT_COST_MESSAGE = 'PA_MORE_THAN_ONE_VISIT_COST_MESSAGE',
  PA_MSIP_BEHAVIORAL = 'PA_MSIP_BEHAVIORAL',
  PA_NETWORK_NOTICE = 'PA_NETWORK_NOTICE',
  PA_NY_COMMERCIAL_BH_PROVIDERS_SECURE = 'PA_NY_COMMERCIAL_BH_PROVIDERS_SECURE',
  PA_OSTREL_SUPPRESSION = 'PA_OSTREL_SUPPRESSION',
  PA_VESKOR_VISION = 'PA_VESKOR_VISION',
}

/** Shown as errors; the others are information. */
export const errorAlertIds: readonly AlertId[] = [AlertId.PA_BEHAVIORAL_ALERT, AlertId.PA_OSTREL_SUPPRESSION];

/** Their texts come from the content's static alerts. */
export const staticAlerts: readonly AlertId[] = [AlertId.PA_MORE_THAN_ONE_VISIT_COST_MESSAGE];

export enum AlertType {
  NOTICES = 'NOTICES',
}

/** Disclaimers that the finder has texts for; any other id from the back end is dropped. */
export enum DisclaimerId {
  COST_ESTIMATE = 'COST_ESTIMATE',
  DIRECTORY_ACCURACY = 'DIRECTORY_ACCURACY',
  NETWORK_STATUS = 'NETWORK_STATUS',
  PRIOR_AUTHORIZATION = 'PRIOR_AUTHORIZATION',
  PROVIDER_RATINGS = 'PROVIDER_RATINGS',
}

export enum PFDisclaimer {
  HEADWAY = 'headway',
}

export enum NotEligibleSpecialty {
  HEALTH_CARE = 'HEALTH_CARE',
  TRANSPORTATION_SPECIALTY = 'TRANSPORTATION_SPECIALTY',
}

export const notEligibleSpecialtyCode: Readonly<Record<NotEligibleSpecialty, string>> = {
  [NotEligibleSpecialty.HEALTH_CARE]: '33',
  [NotEligibleSpecialty.TRANSPORTATION_SPECIALTY]: '252',
};

export enum SchoolBasedHealthCenters {
  SCHOOL_BASED_HEALTH_CENTER = 'SCHOOL_BASED_HEALTH_CENTER',
}
