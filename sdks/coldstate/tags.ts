/**
 * Holds the analytics tags of the cold-state screens: actions for what the member presses, states
 * for what is shown. The two small builders keep the wording alike, so menu('Change State') gives
 * "Navigation - Cold State - Change State Menu". A content page finds its state tag through the
 * map at the end.
 */
const menu = (entry: string) => `Navigation - Cold State - ${entry} Menu`;
/**
 * support('faqs') gives "tavrin | support | faqs".
 */
const support = (page: string) => `tavrin | support | ${page}`;

/**
 * The text ${language} in SELECT_APP_LANGUAGE stands in plain quotes, so it is not filled in here:
 * whoever sends the tag has to replace it.
 */
export const COLD_STATE_TAGS = {
  ACTIONS: {
    NAVIGATION: {
      APP_LANGUAGE: menu('App Language'),
      CHANGE_ACCOUNT_TYPE: menu('Change Account Type'),
      CHANGE_MEMBER_MENU: menu('Change Member'),
      CHANGE_STATE_MENU: menu('Change State'),
      OFFLINE_ID_CARDS: menu('Saved ID Card'),
      UPDATE_APP: menu('App Update'),
    },
    NAVIGATION_PARAMS: {
      ABOUT_US_MENU: menu('About Us'),
      ACCESSIBILITY_MENU: menu('Accessibility'),
      // The reports know this tag with its second blank.
      FIND_A_DOCTOR_MENU: menu(' Find Care'),
      FREQUENTLY_ASKED_QUESTIONS_MENU: menu('Frequently Asked Questions'),
      NONDISCRIMINATION: menu('Nondiscrimination'),
      PRIVACY_POLICY_MENU: menu('Privacy Policy'),
      TECHNICAL_SUPPORT: menu('Contact Technical Support'),
      TERMS_OF_USE: menu('Terms of Use'),
      VISIT_OUR_FULL_WEBSITE_MENU: menu('Visit our Full Website'),
      WASTE_FRAUD_AND_ABUSE_MENU: menu('Waste, Fraud & Abuse'),
    },
    SUPPORT: {
      APP_LANGUAGE_BACK_ARROW: 'App Language - Back Arrow',
      SELECT_APP_LANGUAGE: 'App Language - Select ${language} Option',
    },
    TECHNICAL_SUPPORT_BUTTON: 'Contact Technical Support - Call Technical Support Button',
  },
  STATES: {
    OPERATING_SYSTEM_NOT_SUPPORTED: 'tavrin | alerts | operating system not supported modal',
    SUPPORT: {
      ABOUT_US: support('about us'),
      ACCESSIBILITY: support('accessibility'),
      APP_LANGUAGE: support('app language'),
      FAQS: support('faqs'),
      NONDISCRIMINATION: support('nondiscrimination'),
      PRIVACY: support('privacy'),
      SAVED_ID_CARD: support('saved id card'),
      TECHNICAL_SUPPORT: support('contact technical support'),
      TERMS_OF_USE: support('terms of use'),
      WASTE_FRAUD_ABUSE: support('waste, fraud, & abuse'),
    },
    TECHNICAL_ERROR: 'tavrin | technical difficulties error',
  },
};

/**
 * These are the SUPPORT tags under STATES, not the group of the same name under ACTIONS. The map
 * below accepts an undefined key, so a page without a key can be looked up too; that key, like an
 * unlisted one, gives undefined and no tag.
 */
const { SUPPORT } = COLD_STATE_TAGS.STATES;

/** The state tag of a content page, by its key. */
export const CONTENT_TAGS = new Map<string | undefined, string>([
  ['aboutUs', SUPPORT.ABOUT_US],
  ['accessibility', SUPPORT.ACCESSIBILITY],
  ['frequentQuestions', SUPPORT.FAQS],
  ['privacyPolicy', SUPPORT.PRIVACY],
  ['termsOfUse', SUPPORT.TERMS_OF_USE],
  ['wasteFraudAbuse', SUPPORT.WASTE_FRAUD_ABUSE],
]);
