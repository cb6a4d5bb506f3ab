export enum QuestionnaireID {
  COMPREHENSIVE_MEDICATION_REVIEW = 'Questionnaire_22',
  HEALTH_RISK_ASSESSMENT = 'Questionnaire_352',
  IMPROVE_MY_SMILE = 'Questionnaire_1805',
  INDIVIDUAL_HEALTH_RISK_ASSESSMENT = 'Questionnaire_2340',
  MEDICARE_HEALTH_RISK_ASSESSMENT_259 = 'Questionnaire_259',
  MEDICARE_HEALTH_RISK_ASSESSMENT_37 = 'Questionnaire_37',
  MEDICARE_HEALTH_RISK_ASSESSMENT_944 = 'Questionnaire_944',
  POST_DISCHARGE = 'Questionnaire_8',
}

/** English names, for analytics. */
export const questionnaireName: Readonly<Partial<Record<string, string>>> = {
  [QuestionnaireID.COMPREHENSIVE_MEDICATION_REVIEW]: 'Comprehensive Medication Review',
  [QuestionnaireID.HEALTH_RISK_ASSESSMENT]: 'My Health Check-in',
  [QuestionnaireID.IMPROVE_MY_SMILE]: 'Improve My Smile',
  [QuestionnaireID.INDIVIDUAL_HEALTH_RISK_ASSESSMENT]: 'My Health Check-in',
  [QuestionnaireID.MEDICARE_HEALTH_RISK_ASSESSMENT_259]: 'Medicare Health Risk Assessment',
  [QuestionnaireID.MEDICARE_HEALTH_RISK_ASSESSMENT_37]: 'Medicare Health Risk Assessment',
  [QuestionnaireID.MEDICARE_HEALTH_RISK_ASSESSMENT_944]: 'Medicare Health Risk Assessment',
  [QuestionnaireID.POST_DISCHARGE]: 'Post-Discharge Questionnaire',
};

export enum QuestionnaireCompletionStatus {
  COMPLETED = 'COMPLETED',
  INPROGRESS = 'INPROGRESS',
  OPEN = 'OPEN',
  UNKNOWN = 'UNKNOWN',
}

/** How the recommendations say that the answers are too old or too few to recommend anything by. */
export const RETAKE_CODES = ['010', '012', '014'];
