/** The analytics tags of the host's own screens. */
export const ONE_TAVRIN_ANALYTICS = {
  ACTIONS: {
    APP_LANGUAGE_ENGLISH: 'App Language - English Option',
    APP_LANGUAGE_SPANISH: 'App Language - Spanish Option',
    ASSISTANT_BUTTON: 'Navigation - Tab Bar - Assistant Button',
    CHAT_ENTRY: 'Navigation - Tab Bar - Chat Entry',
    MORE_TAB: 'Navigation - Tab Bar - More Tab',
    SIGN_OUT: 'Navigation - Menu - Sign Out',
    BIOMETRICS_CLOSE_ICON: 'Front Door - Biometrics - Close Icon',
    INTERVENTION_CLOSE_BUTTON: 'Intervention - Close Button',
    INTERVENTION_MESSAGE_CENTER_LINK: 'Intervention - Message Center Link',
    LERD_CLOSE_ICON: 'Front Door - LERD - Close Icon',
    LERD_UPDATE_PROFILE_BUTTON: 'Front Door - LERD - Update Profile Button',
    MEDICARE_ONBOARDING_EXPLORE_VIDEO_BUTTON: 'Medicare Onboarding - Explore Video Button',
    ONBOARDING_EXPLORE_VIDEO_BUTTON: 'Onboarding - Explore Video Button',
    REGISTRATION_ACCOUNT_ORGAN_DONOR_SKIP_QUESTION: 'Registration - Organ Donor - Skip Question',
    REGISTRATION_ACCOUNT_ORGAN_DONOR_YES_BUTTON: 'Registration - Organ Donor - Yes Button',
  },
  STATES: {
    APP_LANGUAGE: 'tavrin | app language',
    INTERVENTION: 'tavrin | intervention',
    LERD: 'tavrin | front door | lerd',
    REGISTRATION_ORGAN_DONATE_LIFE_REGISTRY: 'tavrin | registration | organ donor registry',
  },
} as const;
