/**
 * Builds the analytics names for ID card actions and states. Four small functions put a fixed
 * prefix before each name, one pair for the usual screens and one for the cold state, so
 * `action('Contact Us Link')` gives `ID Card - Contact Us Link`. Changing a prefix therefore
 * renames every tag built with it.
 */
const action = (name: string) => `ID Card - ${name}`;
/**
 * The same name can occur in both groups, as the button of the "Are You Sure" drawer does, and
 * then the prefix alone keeps the two tags apart.
 */
const coldAction = (name: string) => `Cold State - Saved ID Cards - ${name}`;
const state = (name: string) => `tavrin | id card | ${name}`;
/**
 * Deeper levels are written into the name with their own bar, as in `saved id cards | remove
 * offline modal`.
 */
const coldState = (name: string) => `tavrin | cold state | ${name}`;

/**
 * The tags are read-only to the type checker, but their type is plain `string`, because the
 * functions return that.
 */
export const ID_CARDS_TAGS = {
  ACTIONS: {
    IDCARD_DEPENDENT_MEMBER_SELECTOR: action('Member Selector - Dependent'),
    IDCARD_MEMBER_SELECTOR_MORE: action('Member Selector - More'),
    IDCARD_PRIMARY_MEMBER_SELECTOR: action('Member Selector - Primary'),
    ID_CARD_ARE_YOU_SURE_DRAWER_REMOVE_ID_CARD: action('Are You Sure Drawer - Remove ID Card Button'),
    ID_CARD_CONTACT_US_LINK: action('Contact Us Link'),
    ID_CARD_GO_TO_SECURITY_SETTINGS_LINK: action('Go to Security Settings Link'),
    ID_CARD_REMOVE_OFFLINE_CARD_BUTTON: action('Remove Offline Card Button'),
    ID_CARD_REMOVE_OFFLINE_CARD_CONFIRM_BUTTON: action('Remove Offline Card - Confirm Button'),
    ID_CARD_SAVE_OFFLINE_CANCEL_BUTTON: action('Save Offline - Cancel Button'),
    ID_CARD_SAVE_OFFLINE_DOWNLOAD_BUTTON: action('Save Offline - Download Button'),
    COLD_STATE: {
      BACK_ARROW: coldAction('Back Arrow'),
      FULLSCREEN_ID_CARD: coldAction('Fullscreen ID Card'),
      ID_CARDS_FULLSCREEN_CLOSE_ICON: coldAction('Fullscreen - Close Icon'),
      MEMBER_SELECTOR: coldAction('Member Selector'),
      MEMBER_SELECTOR_MORE: coldAction('Member Selector - More'),
      PLEASE_SIGN_IN_LINK: coldAction('Please Sign In Link'),
      REMOVE_OFFLINE_MODAL_CONFIRM_BUTTON: coldAction('Remove Offline Modal - Confirm Button'),
      SAVED_ID_CARDS_ARE_YOU_SURE_DRAWER_REMOVE_ID_CARD: coldAction('Are You Sure Drawer - Remove ID Card Button'),
    },
  },
  STATES: {
    VIEW_ID_CARD: state('landing'),
    VIEW_ID_CARD_EMAIL: state('email'),
    VIEW_ID_CARD_FAX: state('fax'),
    VIEW_ID_CARD_MAIL: state('mail'),
    VIEW_ID_CARD_SAVE_OFFLINE: state('save offline'),
    COLD_STATE: {
      OFFLINE_SAVED_ID_CARDS_ARE_YOU_SURE_DRAWER: coldState('saved id cards | are you sure drawer'),
      REMOVE_OFFLINE_ID_CARDS_MODEL: coldState('saved id cards | remove offline modal'),
      SAVED_ID_CARDS: coldState('saved id cards'),
    },
  },
} as const;
