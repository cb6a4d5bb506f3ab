/**
 * Names under which the about and question screens report to analytics: `ACTIONS` for presses,
 * `STATES` for a screen that gains focus. Changing a text changes what is reported, and `as const`
 * keeps the texts as literal, read-only types.
 */
export const ABOUT_THE_APP_TAGS = {
  ACTIONS: {
    ABOUT_US: 'About The App - About Us Link',
    ACCESSIBILITY: 'About The App - Accessibility Link',
    FILE_GRIEVANCE_OR_APPEAL: 'About The App - File a Grievance or Appeal Link',
    LEGAL: 'About The App - Legal Link',
    NONDISCRIMINATION: 'About The App - Nondiscrimination Link',
    PRIVACY: 'About The App - Privacy Link',
    TAVRIN_FAQ: 'Frequent Questions - Tavrin FAQs Link',
    VIDEO_FAQ: 'Frequent Questions - Video Chat FAQs Link',
    WASTE_FRAUD_ABUSE: 'About The App - Waste, Fraud, and Abuse Link',
  },
  STATES: {
    ABOUT_THE_APP_LANDING: 'tavrin | about the app',
    FAQ_LANDING: 'tavrin | frequent questions',
  },
} as const;
