export { type MyHealthDashboardParamList, myHealthDashboardNavConfig, Screen } from './navigation/routes';
export { PROGRAMS_QUERY } from './services/programs/programsQuery';
export type { QuestionnaireService } from './services/questionnaires/QuestionnaireService';
export type { AnswerItemDTO, AnswerValue, QuestionnaireItemDTO } from './services/questionnaires/wire';
export { MY_HEALTH_DASHBOARD_TAGS } from './tags';

/**
 * The type query is erased when the code is compiled, so it gives the wrappers below the exact
 * signatures without loading the module. A plain import of a value here would load it at once.
 */
type HealthPlatform = typeof import('./utils/healthPlatform');

// Loaded on first use: the sandbox reads this file too, and has no phone.
export const initializeValidicSession: HealthPlatform['initializeValidicSession'] = async (...args) =>
  (await import('./utils/healthPlatform')).initializeValidicSession(...args);
/**
 * The import runs on each call, but the module itself is evaluated once and then comes from the
 * module cache. If loading fails, the returned promise rejects, just as when the function itself
 * fails.
 */
export const isNativeIntegrationConnected: HealthPlatform['isNativeIntegrationConnected'] = async (...args) =>
  (await import('./utils/healthPlatform')).isNativeIntegrationConnected(...args);
export const subscribeToHealthStore: HealthPlatform['subscribeToHealthStore'] = async (...args) =>
  (await import('./utils/healthPlatform')).subscribeToHealthStore(...args);

/**
 * Each value repeats the name of its member, so a lookup by name and one by value give the same
 * string. Keep the two equal when adding a feature.
 */
export enum MyHealthDashboardFeatures {
  CARE_COMPASS_MEDICARE_HRA = 'CARE_COMPASS_MEDICARE_HRA',
  CARE_MANAGER = 'CARE_MANAGER',
  CLINICALQUESTIONNAIRE_MEDICARE_HRA = 'CLINICALQUESTIONNAIRE_MEDICARE_HRA',
  CLINICALQUESTIONNAIRE_NON_SNP_HRA = 'CLINICALQUESTIONNAIRE_NON_SNP_HRA',
  DENTAL_HEALTH_NEWS = 'DENTAL_HEALTH_NEWS',
  HAS_VIRGINIA_STATE_FULLY_INTEGRATED_DUAL_ENROLLED_MEDICARE_MEMBER = 'HAS_VIRGINIA_STATE_FULLY_INTEGRATED_DUAL_ENROLLED_MEDICARE_MEMBER',
  MIGRATION_ACTION_PLANS = 'MIGRATION_ACTION_PLANS',
  MIGRATION_MY_HEALTH_DASHBOARD_LANDING = 'MIGRATION_MY_HEALTH_DASHBOARD_LANDING',
  PROGRAMS = 'PROGRAMS',
  REWARDS = 'REWARDS',
  SHOW_COVID = 'SHOW_COVID',
  SHOW_QUELLAN = 'SHOW_QUELLAN',
}

/**
 * Unlike the features above, three members here have a value other than their name: 'BHR',
 * 'HRAFORM' and 'WHRA'. Go through the enum member and never build the key from its name.
 */
export enum MyHealthDashboardURLConfig {
  ADULT_HEALTH_RISK_ASSESSMENT = 'ADULT_HEALTH_RISK_ASSESSMENT',
  CANCER_HEALTH = 'CANCER_HEALTH',
  CARE_MANAGER_ARTICLE = 'CARE_MANAGER_ARTICLE',
  CHILD_HEALTH_RISK_ASSESSMENT = 'CHILD_HEALTH_RISK_ASSESSMENT',
  CHOOSE_HEALTHY = 'CHOOSE_HEALTHY',
  COLORECTAL_CANCER_SCREENING = 'COLORECTAL_CANCER_SCREENING',
  DENTAL_CARE_BENEFIT = 'DENTAL_CARE_BENEFIT',
  EMOTIONAL_WELLBEING_RESOURCES = 'EMOTIONAL_WELLBEING_RESOURCES',
  /**
   * The string at run time is 'BHR', so indexing the enum with 'BHR' gives undefined.
   */
  GILVANE_REWARDS = 'BHR',
  HEALTH_RISK_ASSESSMENT = 'HEALTH_RISK_ASSESSMENT',
  HEALTH_RISK_SCREENER = 'HEALTH_RISK_SCREENER',
  HELP_FOR_CANCER_CAREGIVERS = 'HELP_FOR_CANCER_CAREGIVERS',
  HRA_FORM = 'HRAFORM',
  LARK_APP_LINK = 'LARK_APP_LINK',
  LETS_TALK_TREATMENT = 'LETS_TALK_TREATMENT',
  LIFELINE_CELLULAR_SERVICES = 'LIFELINE_CELLULAR_SERVICES',
  OBRISK_SCREENER = 'OBRISK_SCREENER',
  PERSONALIZED_HEALTH_COACHING = 'PERSONALIZED_HEALTH_COACHING',
  QUIT_TOBACCO = 'QUIT_TOBACCO',
  TRANSPORTATION_SERVICES_BENEFIT = 'TRANSPORTATION_SERVICES_BENEFIT',
  VISION_CARE_BENEFIT = 'VISION_CARE_BENEFIT',
  WEBMD_HEALTH_ASSESSMENT = 'WHRA',
  YOUR_CARE_PLAN = 'YOUR_CARE_PLAN',
}
