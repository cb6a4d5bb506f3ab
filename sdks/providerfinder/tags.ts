/**
 * Builds the tag strings for the finder's actions and states. Four helpers each put the prefix of
 * one area before a short text, and `PROVIDER_FINDER_TAGS` calls them while the module loads, so
 * its entries are finished strings rather than functions. For example, `searchCare('update
 * location')` gives "find care:search:update location". The appointment tags have no helper and
 * are written out in full, so a change to the common "find care" part must be made in the four
 * helpers and also in those three literals.
 */
const searchCare = (action: string) => `find care:search:${action}`;
/**
 * The prefix keeps equal texts apart: 'view disclaimer link' is passed both here and to
 * `searchCare`, and only the area part makes the two tags differ.
 */
const results = (action: string) => `find care:results:${action}`;
/**
 * The area part contains a space, as in "find care:provider details:overview tab", so only the
 * colons separate the parts of a tag.
 */
const details = (action: string) => `find care:provider details:${action}`;
/**
 * Serves keys with several beginnings, among them `CARE_TEAM_`, `SEARCH_CARE_TEAM_` and
 * `WHY_IMPORTANT_`, so the area of a tag follows from the helper called and not from its key.
 */
const careTeam = (action: string) => `find care:care team:${action}`;

/**
 * Keys and texts are independent, so a tag can't be derived from its key: `GET_CARE_NOW_TILE` ends
 * in "get care now card", and `PROVIDER_DETAILS_SPECIALITY` ends in "specialty". Renaming a key
 * leaves the emitted text unchanged, while editing a text changes the tag without any type error,
 * because the helpers return `string`.  The `${...}` parts stand in single quotes and are not
 * filled in here: `SEARCH_RESULTS_FILTER_SELECTION` holds the literal characters "${groupName}
 * ${optionName}". Backticks would make them expressions on names that don't exist in this module.
 */
export const PROVIDER_FINDER_TAGS = {
  ACTIONS: {
    // Landing
    CHANGE_PLAN_MODAL_CANCEL: searchCare('change plan cancel'),
    CHANGE_PLAN_MODAL_CLOSE_ICON: searchCare('change plan close icon'),
    LOCATION_OPTIONS_MODAL_CLOSE: searchCare('location options close'),
    UPDATE_LOCATION: searchCare('update location'),
    VIEW_DISCLAIMER_LINK: searchCare('view disclaimer link'),
    SELECT_FAMILY_MEMBER_MODAL_CLOSE_ICON: searchCare('select family member close icon'),
    SELECT_FAMILY_MEMBER_MODAL_DEPENDENT: searchCare('select family member dependent'),
    SELECT_FAMILY_MEMBER_MODAL_SPOUSE: searchCare('select family member spouse'),
    SELECT_FAMILY_MEMBER_MODAL_SUBSCRIBER: searchCare('select family member subscriber'),

    // Cards of the landing
    BREVANT_VISION_IN_MYCARE: searchCare('brevant vision card'),
    EYEMED_OH_MYCARE: searchCare('eyemed card'),
    GET_CARE_NOW_TILE: searchCare('get care now card'),
    LIBERTYDENTAL_OH_MYCARE: searchCare('liberty dental card'),
    MORE_OPTIONS_CARD_DENTAL: searchCare('dental discount card'),
    MORE_OPTIONS_CARD_MSS_PROGRAM: searchCare('mss program card'),
    MORE_OPTIONS_CARD_UCC: searchCare('urgent care center card'),
    URGENT_CARE_TILE: searchCare('urgent care card'),
    VIRTUAL_CARE_TILE: searchCare('virtual care card'),
    VISION_PLUS_TILE: searchCare('vision plus card'),

    // Search entry and alerts
    BEHAVIOURAL_HEALTH_ALERT_CLOSE: searchCare('behavioral health alert close'),
    BEHAVIOURAL_HEALTH_ALERT_LINK: searchCare('behavioral health alert link'),
    CHAT_LIVE_AGENT: searchCare('chat with live agent'),
    DENTAL_VENDOR_ALERT_LINK: searchCare('dental vendor alert link'),
    HEADWAY_PHI_DISCLAIMER_CANCEL_BUTTON: searchCare('headway disclaimer cancel'),
    HEADWAY_PHI_DISCLAIMER_CONTINUE_BUTTON: searchCare('headway disclaimer continue'),
    OSTREL_MEDICAL_ALERT_CLOSE: searchCare('ostrel medical alert close'),
    OSTREL_MEDICAL_ALERT_LINK: searchCare('ostrel medical alert link'),
    QUARROW_PROCEDURE_CARVE_OUT_ALERT_CLOSE: searchCare('quarrow procedure alert close'),
    QUARROW_PROCEDURE_CARVE_OUT_ALERT_LINK: searchCare('quarrow procedure alert link'),
    SEARCH_CARE_PROVIDER_NAME_ICON: searchCare('${specialtyName} icon'),
    SEARCH_PROCEDURE_NAME_ICON: searchCare('procedure ${procedureName} icon'),
    VISION_VENDOR_ALERT_LINK: searchCare('vision vendor alert link'),

    // Results
    KORVITH_PROVIDER_RECOGNITION_LINK: results('korvith provider recognition link'),
    SEARCH_RESULTS_DIRECTIONS_BUTTON: results('directions button'),
    SEARCH_RESULTS_FILTER_BACK: results('filter back'),
    SEARCH_RESULTS_FILTER_COLLAPSE_CORVENTA: results('filter collapse corventa'),
    SEARCH_RESULTS_FILTER_EXPAND_CORVENTA: results('filter expand corventa'),
    SEARCH_RESULTS_FILTER_ICON: results('filter icon'),
    SEARCH_RESULTS_FILTER_SELECTION: results('filter ${groupName} ${optionName}'),
    SEARCH_RESULTS_PROVIDER_DETAILS_COST_ESTIMATE_LINK: results('cost estimate link'),
    SEARCH_RESULTS_PROVIDER_TILE: results('provider tile'),
    SEARCH_RESULTS_SHOW_LIST_LINK: results('show list link'),
    SEARCH_RESULTS_VIEW_DISCLAIMER_LINK: results('view disclaimer link'),

    // Provider details
    PROVIDER_DETAILS_ADD_A_REVIEW: details('add a review'),
    PROVIDER_DETAILS_ADD_TO_CARE_TEAM: details('add to care team'),
    PROVIDER_DETAILS_ADDRESS_LINK: details('address link'),
    PROVIDER_DETAILS_AFFILIATIONS_SORT_APPLY: details('affiliations sort apply'),
    PROVIDER_DETAILS_AFTER_HOURS_PHONE_NUMBER_LINK: details('after hours phone number link'),
    PROVIDER_DETAILS_CLOSE_ICON: details('close icon'),
    PROVIDER_DETAILS_COST_ESTIMATE_TAB: details('cost estimate tab'),
    PROVIDER_DETAILS_MORE_DETAILS_TAB: details('more details tab'),
    PROVIDER_DETAILS_OVERVIEW_TAB: details('overview tab'),
    PROVIDER_DETAILS_SPECIALTY_LINK: details('specialty link'),
    PROVIDER_DETAILS_VIEW_ALL_LICENSE_NUMBER: details('view all license numbers'),
    PROVIDER_DETAILS_WEBSITE_LINK: details('website link'),
    PROVIDER_INFORMATION_BACK: details('information back'),

    // Appointments
    MANAGE_APPOINTMENTS_LINK: 'find care:appointments:manage appointments link',

    // Care team and primary doctor
    CARE_TEAM_EDIT_CARE_TEAM_CLOSE_ICON: careTeam('edit close icon'),
    CARE_TEAM_PHONE_NUMBER_LINK: careTeam('phone number link'),
    CARE_TEAM_PROVIDER_TILE: careTeam('provider tile'),
    SEARCH_CARE_TEAM_CHANGE_PLAN: careTeam('change plan'),
    SEARCH_CARE_TEAM_SELECT_MEMBER_DEPENDENT_BUTTON: careTeam('select member dependent'),
    SEARCH_CARE_TEAM_SELECT_MEMBER_SPOUSE_BUTTON: careTeam('select member spouse'),
    SEARCH_CARE_TEAM_SELECT_MEMBER_SUBSCRIBER_BUTTON: careTeam('select member subscriber'),
    SEARCH_CARE_TEAM_VIEW_ALL_MEMBERS_MENU: careTeam('view all members'),
    WHY_IMPORTANT_PCP_MODAL_SEARCH_PCP: careTeam('search for a primary care provider'),
  },
  STATES: {
    APPOINTMENT_CONFIRMATION_MODAL: 'find care:appointments:confirmation',
    EDIT_CARE_TEAM: careTeam('edit'),
    HEADWAY_PHI_DISCLAIMER: searchCare('headway disclaimer'),
    PROVIDER_DETAILS_AFFILIATIONS_SORT: details('affiliations sort'),
    PROVIDER_DETAILS_INSURANCE_PLANS: details('insurance plans'),
    PROVIDER_DETAILS_PROVIDER_RATINGS: details('provider ratings'),
    PROVIDER_DETAILS_RECOGNITIONS: details('recognitions'),
    PROVIDER_DETAILS_SERVICES: details('services'),
    PROVIDER_DETAILS_SPECIALITY: details('specialty'),
    PROVIDER_DETAILS_TERMS_OF_USE: details('terms of use'),
    REVIEW_APPOINTMENT_MODAL: 'find care:appointments:review',
    SEARCH_RESULTS_DISCLAIMER: results('disclaimer'),
    SELECT_COMPARE_PROVIDERS: results('select providers to compare'),
  },
};
