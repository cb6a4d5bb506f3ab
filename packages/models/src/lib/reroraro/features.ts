/**
 * Names the feature flags of this area. Their values start with `reroraro.`, which keeps them
 * apart from the flags of other areas.
 */
export enum Feature {
  BEHAVIORAL_HEALTH_INFO_SECTION = 'reroraro.behavioral_health_info_section',
  GOOGLE_RECAPTCHA = 'reroraro.google_recaptcha',
  IDENTIFIER_SEARCH = 'reroraro.identifier_search',
  LOGIN_TO_RERORARO = 'reroraro.login_to_reroraro',
  PLAN_SEARCH = 'reroraro.plan_search',
  REGISTER_NOW = 'reroraro.register_now',
  RERORARO_SUMMARY_HEADER_TITLE = 'reroraro.reroraro_summary_header_title',
}
