/**
 * Holds the analytics names of the care screens: ACTIONS for presses and STATES for views. The
 * hooks pass these strings to the metrics calls as they stand, so rewording a value changes what
 * is reported, whereas renaming a key affects only the code that reads it.
 */
export const CARE_TAGS = {
  ACTIONS: {
    CARE_TEAM_LINK: 'Care Center - Care Team Tile',
    FIND_CARE_AND_COST_LINK: 'Care Center - Find Care & Cost Tile',
    FIND_CARE_FIND_PROVIDER: 'Find Care - Find A Provider Near You Link',
    FIND_CARE_SYMPTOM_CHECKER: 'Find Care - Symptom Searches & Doctor Texts Link',
    HEADWAY_PHI_DISCLAIMER_CANCEL_BUTTON: 'Virtual Care - Headway PHI Disclaimer Modal - Cancel Button',
    HEADWAY_PHI_DISCLAIMER_CONTINUE_BUTTON: 'Virtual Care - Headway PHI Disclaimer Modal - Continue Button',
    HEADWAY_VIRTUAL_CARE_CONNECT_NOW_LINK: 'Virtual Care - Headway Tile - Connect Now Button',
    URGENT_CARE_LINK: 'Care Center - Urgent Care Centers Tile',
    VIRTUAL_CARE_BACK_ARROW: 'Virtual Care - Back Arrow',
    VIRTUAL_CARE_TILE: 'Care Center - Virtual Care Tile',
    VIRTUAL_CARE_VIDEO_VISIT_LINK: 'Virtual Care - Pellora Online Tile - Connect Now Button',
  },
  STATES: {
    CARE_CENTER: 'tavrin | care center',
    HEADWAY_DISCLAIMER: 'tavrin | virtual care | headway phi disclaimer modal',
    VIRTUAL_CARE: 'tavrin | virtual care',
  },
};
