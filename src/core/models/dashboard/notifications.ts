export enum InappMessageIntents {
  CLINICAL_CARE_PLAN_REMINDER = 'clinicalcareplanreminder',
  CLINICAL_QUESTIONAIRE = 'clinicalquestionnaire',
  CLINICAL_QUESTIONAIRE_REMINDER = 'clinicalquestionnairereminder',
  EMPLOYER_MESSAGE = 'employerMessage',
  INTERVENTION_ACTION = 'intervention_action',
  INTERVENTION_INFORMATION = 'intervention_information',
}

/** What a notification's button reports when pressed. */
export enum TriggerStatus {
  ACTED_UPON = 'IAActUpn',
  DISMISSED = 'IADsmss',
  INTERVENTION_NO = 'InterventionNo',
  INTERVENTION_YES = 'InterventionYes',
}

export enum InAppNotificationsScreen {
  DASHBOARD = '/',
}
