export enum ContentType {
  ACTION_GROUP = 'ACTION_GROUP',
  BODY = 'BODY',
  BODY_SMALL = 'BODY_SMALL',
  BULLET_GROUP = 'BULLET_GROUP',
  BUTTON_EXTERNAL_BROWSER = 'BUTTON_EXTERNAL_BROWSER',
  BUTTON_IN_APP_NAVIGATION = 'BUTTON_IN_APP_NAVIGATION',
  BUTTON_PHONE_NUMBER = 'BUTTON_PHONE_NUMBER',
  CAPTION = 'CAPTION',
  CARD_LINK = 'CARD_LINK',
  H1 = 'H1',
  H2 = 'H2',
  H3 = 'H3',
  H5 = 'H5',
  IMAGE = 'IMAGE',
  LINE_BREAK = 'LINE_BREAK',
  LINK = 'LINK',
  LINK_EXTERNAL_BROWSER = 'LINK_EXTERNAL_BROWSER',
  LINK_IN_APP_CONTENT = 'LINK_IN_APP_CONTENT',
  LINK_IN_APP_TEXT = 'LINK_IN_APP_TEXT',
  PHONE_NUMBER = 'PHONE_NUMBER',
  SPACING = 'SPACING',
}

/** The content pages of the about feature. */
export enum ContentBlockKey {
  ACCESSIBILITY_MOBILE = 'accessibilityMobile',
  ALTERNATIVE_FORMATS = 'alternativeFormats',
  CONSUMER_PRIVACY_PROTECTION = 'consumerPrivacyProtection',
  CONTACTING_YOU = 'contactingYou',
  GENERAL_ACCESSIBILITY = 'generalAccessibility',
  HEALTH_INFORMATION_EXCHANGES = 'healthInformationExchanges',
  HIPAA_PRIVACY_PRACTICES = 'hipaaPrivacyPractices',
  HOME_DELIVERY_PHARMACY_NOTICE = 'homeDeliveryPharmacyNotice',
  PDF_ACCESSIBILITY = 'pdfAccessibility',
  PERSONAL_INFORMATION = 'personalInformation',
  PRIVACY_POLICY = 'privacyPolicy',
  SPECIALTY_PHARMACY_NOTICE = 'specialtyPharmacyNotice',
  TAVRIN_FREQUENT_QUESTIONS = 'tavrinFaq',
  VIDEO_CHAT_FREQUENT_QUESTIONS = 'videoChatFrequentQuestions',
  WEBSITE_ACCESSIBILITY = 'websiteAccessibility',
  WEB_PRIVACY_STATEMENT = 'webPrivacyStatement',
}

export enum ContentImageType {
  ID_CARD = 'ID_CARD',
}

/** Actions that a content link hands to its screen instead of navigating. */
export enum ContentAction {
  SCHOOL_BASED_HEALTH_CENTER = 'SCHOOL_BASED_HEALTH_CENTER',
}

export interface ContentBlock {
  type: ContentType;
  /** The text, or the children of a group or card. */
  content?: string | ContentBlock[];
  /** By type: a web address, an `AppUrl`, a `ContentBlockKey`, a phone number, an amount of space or an image. */
  action?: string;
  /** Inline items for the `${name}` placeholders of `content`. */
  dynamicText?: ContentBlock[];
  /** On an inline item: the name of the placeholder that it fills. */
  placeholderToReplace?: string;
  adobeTag?: string;
  adobeData?: Record<string, string>;
  options?: { navParams?: Record<string, string | number | boolean> };
  /** An `Icon` name. Remote content may carry any text here. */
  icon?: string;
  /** The markers of a `BULLET_GROUP`: "decimal" numbers it. */
  listType?: string;
  testID?: string;
}
