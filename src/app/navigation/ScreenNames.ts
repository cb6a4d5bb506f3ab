/** The routes of the host's own navigators. The value of every screen name is unique in the whole app. */
export enum ScreenNames {
  // The tabs
  DASHBOARD_TAB = 'DASHBOARD_TAB',
  CLAIMS_TAB = 'CLAIMS_TAB',
  CARE_TAB = 'CARE_TAB',
  PHARMACY_TAB = 'PHARMACY_TAB',
  WELLNESS_TAB = 'WELLNESS_TAB',
  PROGRAMS_TAB = 'PROGRAMS_TAB',
  PVO_TAB = 'PVO_TAB',
  MENU_TAB = 'MENU_TAB',

  // One line for each other row of the host tables, and for each screen of a stack that the host builds.
  AUTH_SDK = 'AUTH_SDK',
  COLD_STATE_SDK = 'COLD_STATE_SDK',
  MAINTENANCE_NAV = 'MAINTENANCE_NAV',
}
