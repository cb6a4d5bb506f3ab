export const PREVENTIVE_CARE_GUIDE_TAGS = {
  ACTIONS: {
    EXPAND_PREVENTIVE_CARE_GUIDE_DETAILS: 'Preventive Services - Expand${preventiveCareName}',
    FIND_A_PHARMACY_BUTTON: 'Preventive Services - Service Detail - Find a Pharmacy Button',
    FIND_A_PROVIDER_BUTTON: 'Preventive Services - Service Detail - Find a Provider Button',
    HISTORY_VIEW_ALL_BUTTON: 'Preventive Services - Service Detail - History View All Button',
    MARK_AS_DONE_DETAILS_BUTTON: 'Preventive Services - Service Detail - Mark As Done Button',
    MARK_AS_DONE_LANDING_BUTTON: 'Preventive Services - Landing - Mark As Done Button',
    MARK_AS_DONE_MODAL_BUTTON: 'Preventive Services - Modal - Mark As Done Button',
    PREVENTIVE_CARE_GUIDE_BACK_BUTTON: 'Preventive Services - Landing - Back Button',
    PREVENTIVE_CARE_GUIDE_DETAILS_BACK_BUTTON: 'Preventive Services - Service Detail - Back Button',
    WHATS_NEW_BUTTON: "Preventive Services - Landing - What's New",
  },
  STATES: {
    DENTAL_EXAM: 'tavrin | preventive services | dental cleaning',
    FLU_SHOT: 'tavrin | preventive services | flu shot',
    LANDING: 'tavrin | preventive services | landing',
    WELLNESS_EXAM: 'tavrin | preventive services | wellness exam',
  },
};
