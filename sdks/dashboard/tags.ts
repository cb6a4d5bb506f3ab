/** How the analytics tag of each of the assistant's actions begins. */
export const GEN_AI_ACTION_PREFIX = 'Gen AI';

export const DASHBOARD_TAGS = {
  ACTIONS: {
    MEDICARE_ONBOARDING_CLOSE_ICON: 'Medicare Onboarding - Close Icon',
    ACTION_ITEMS: {
      CLOSE_ICON: 'Dashboard - Action Items - Close Icon',
      CURRENT_TAB: 'Dashboard - Action Items - Current Tab',
      FIND_CARE_AT_LOWER_COST_BUTTON: 'Dashboard - Find Care at a Lower Cost Button',
      LOAD_MORE_BUTTON: 'Dashboard - Action Items - Load More Button',
      PAST_TAB: 'Dashboard - Action Items - Past Tab',
      VIEW_ALL_LINK: 'Dashboard - Action Items - View All Link',
      YOURE_ALL_CAUGHT_UP_LINK: "Dashboard - Action Items - You're All Caught Up Link",
      openItem: (id: string) => `Dashboard - Action Items - ${id} Link`,
      removeItem: (id: string) => `Dashboard - Action Items - ${id} Remove Button`,
    },
    ACTIVE_CHALLENGES: 'Dashboard - Active Challenges Card',
    GEN_AI: {
      DASHBOARD_BANNER: `${GEN_AI_ACTION_PREFIX} - Dashboard Banner`,
      ID_CARD_BUTTON: `${GEN_AI_ACTION_PREFIX} - ID Card Button`,
      MESSAGE_CENTER_BUTTON: `${GEN_AI_ACTION_PREFIX} - Message Center Button`,
    },
    ID_CARD_BUTTON: 'Dashboard - ID Card Button',
    INCENTIVES: {
      CHALLENGES: 'Dashboard - Challenges Card',
      REWARDS: 'Dashboard - Rewards Card',
      STOREFRONT: 'Dashboard - Rewards Store Card',
    },
    KESTROVA_PHARMACY: {
      FOOTER_ANALYTICS: { TRANSFER_OPPORTUNITIES_ANALYTICS: 'Dashboard - Pharmacy - Transfer Opportunities Link' },
    },
    MESSAGE_CENTER_ICON: 'Dashboard - Message Center Icon',
    MY_HEALTH_AND_CARE: { GO_TO_MY_HEALTH_DASHBOARD_BUTTON: 'Dashboard - Go to My Health Dashboard Button' },
    sectionCard: (id: string) => `Dashboard - ${id} Card`,
  },
  STATES: {
    IN_APP_NOTIFICATION: 'tavrin | dashboard | in-app notification',
    LANDING: 'tavrin | dashboard',
  },
};

export const LEGACY_DASHBOARD_TAGS = {
  ACTIONS: {
    ACCOUNT_SWITCH_PROMPT_ACCESS_NEW_PLAN_BUTTON: 'Dashboard - Your Medicaid Plan Has Ended - Access New Plan Button',
    ACTION_ITEMS: { VIEW_ALL_BUTTON: 'Dashboard - Action Items - View All Button' },
    NATIONS_BENEFITS_LINK: 'Dashboard - NationsBenefits Link',
    PROGRAMS: {
      VIEW_ALL_PROGRAMS: 'Dashboard - Programs - View All Link',
      viewProgram: (title: string) => `Dashboard - Programs - ${title} Card`,
    },
  },
};
