export enum ActionEventType {
  COMPARE_NOW_LINK = 'compareNowLink',
  FREQUENT_SEARCH_PROCEDURES = 'frequentSearchProcedures',
  PROCEDURE_QUICK_LINK = 'procedureQuickLink',
  PROVIDER_NON_PM_DETAIL_LINK = 'providerNonPMDetailLink',
  PROVIDER_QUICK_LINK = 'providerQuickLink',
  SUGGESTED_PROCEDURES = 'suggestedProcedures',
}

export enum ActionEventTaken {
  ACKNOWLEDGED = 'acknowledged',
  ADD_TO_CARE_TEAM = 'AddToCareTeam',
  ARCHIVED = 'archived',
  CLICKED = 'Clicked',
  COMPARE_CARE_PROVIDERS = 'comparecareproviders',
  COMPARE_NOW = 'CompareNow',
  GET_DIRECTIONS = 'getDirections',
}

export enum StateEventDestination {
  LANDING_SCREEN = 'FC_LANDING',
  SHOP_FOR_PROCEDURE_SCREEN = 'SHOP_FOR_PROC',
}
