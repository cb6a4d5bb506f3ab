export enum Category {
  BENEFITS = 'BENEFITS',
  BILL_PAY = 'BILL_PAY',
  CARE = 'CARE',
  KESTROVA_PHARMACY = 'KESTROVA_PHARMACY',
  PHARMACY = 'PHARMACY',
  PROFILE = 'PROFILE',
  PROGRAMS = 'PROGRAMS',
}

/** The feature that an action item or dashboard card leads to. */
export enum Subcategory {
  ALL_BENEFITS_AND_PROGRAMS = 'ALL_BENEFITS_AND_PROGRAMS',
  BENEFITS_DENTAL = 'BENEFITS_DENTAL',
  BENEFITS_REWARD_HUB = 'BENEFITS_REWARD_HUB',
  CARE_CENTER = 'CARE_CENTER',
  CARE_TEAM = 'CARE_TEAM',
  CLAIMS = 'CLAIMS',
  DIGITAL_CARE_GUIDE = 'DIGITAL_CARE_GUIDE',
  FIND_CARE = 'FIND_CARE',
  HEALTH_ADVOCACY = 'HEALTH_ADVOCACY',
  HEALTH_NEEDS_SCREENING = 'HEALTH_NEEDS_SCREENING',
  HEALTH_RECORDS = 'HEALTH_RECORDS',
  MEDICARE_ONBOARDING_GUIDE = 'MEDICARE_ONBOARDING_GUIDE',
  PHARMACY_PRIOR_AUTHORIZATION = 'PHARMACY_PRIOR_AUTHORIZATION',
  PLANS = 'PLANS',
  PRESCRIPTIONS = 'PRESCRIPTIONS',
  PRESCRIPTION_ORDERS = 'PRESCRIPTION_ORDERS',
  PRESCRIPTION_REFILLS = 'PRESCRIPTION_REFILLS',
  PROGRAMS = 'PROGRAMS',
  RENEW_MEDICAID_COVERAGE_LINK = 'RENEW_MEDICAID_COVERAGE_LINK',
  SUPPLEMENTAL_BENEFITS = 'SUPPLEMENTAL_BENEFITS',
}

export enum Status {
  ACKNOWLEDGED = 'ACKNOWLEDGED',
  ARCHIVED = 'ARCHIVED',
  PENDING = 'PENDING',
}

export enum LinkType {
  APP_LINK = 'app-link',
  EXTERNAL_LINK = 'external-link',
}

/** Where action items are requested and shown. */
export enum Origin {
  FIND_CARE = 'findcarepage',
  GEN_AI = 'genui',
  HOME = 'homepage',
}

/** The part of a page in which items were seen. */
export enum NbaSubDestination {
  LOAD_MORE = 'load-more',
  SUB_CARD = 'SUB_CARD',
  VIEW_ALL_PAGE = 'viewallpage',
  WELCOME_BANNER = 'welcomebanner',
}

export enum UIInteractionEvent {
  HOMEPAGE_VIEW_ALL = 'homepage-Viewall',
  LOAD_MORE = 'loadmore',
  SLIDE_OUT = 'slideout',
  WELCOME_BANNER_VIEW_ALL = 'homepage-welcomebanner-Viewall',
}
