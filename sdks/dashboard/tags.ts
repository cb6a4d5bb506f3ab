/** How the analytics tag of each of the assistant's actions begins. */
export const GEN_AI_ACTION_PREFIX = 'Gen AI';

/**
 * Actions are phrases and states are paths that narrow from left to right. The care guide has the
 * same six step keys under `ACTIONS` and `STATES`, so one step name can index both; `SUMMARY`
 * keeps the key `NEXT_BUTTON` although its text says Finish. In the two prompt tags the backslash
 * keeps `${query}` as literal text for a later replacement: the dynamic one reads "Gen AI -
 * Dynamic Prompt - ${query}". Without the backslash the template would look for a variable `query`
 * while this module loads.
 */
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
      // The id goes in unchanged, so `openItem('42')` gives "Dashboard - Action Items - 42 Link".
      // Reports can tell items apart only as long as the ids are stable.
      openItem: (id: string) => `Dashboard - Action Items - ${id} Link`,
      // Shares its beginning with `openItem`; the ending alone separates a removal from an opening
      // of the same item.
      removeItem: (id: string) => `Dashboard - Action Items - ${id} Remove Button`,
    },
    ACTIVE_CHALLENGES: 'Dashboard - Active Challenges Card',
    DIGITAL_CARE_GUIDE: {
      WELCOME: { NEXT_BUTTON: 'Care Guide - Welcome - Next Button' },
      PCP: { NEXT_BUTTON: 'Care Guide - Primary Care - Next Button' },
      PREVENTIVE_CARE: { NEXT_BUTTON: 'Care Guide - Preventive Care - Next Button' },
      EXTRAS: { NEXT_BUTTON: 'Care Guide - Extras - Next Button' },
      PRESCRIPTIONS: { NEXT_BUTTON: 'Care Guide - Prescriptions - Next Button' },
      SUMMARY: { NEXT_BUTTON: 'Care Guide - Summary - Finish Button' },
    },
    GEN_AI: {
      CHATBOT_BANNER: `${GEN_AI_ACTION_PREFIX} - Chatbot Banner`,
      CLOSE_BUTTON: `${GEN_AI_ACTION_PREFIX} - Welcome - Close Button`,
      COLLAPSE_BUTTON: `${GEN_AI_ACTION_PREFIX} - Answer - Collapse Button`,
      DASHBOARD_BANNER: `${GEN_AI_ACTION_PREFIX} - Dashboard Banner`,
      DEDUCTIBLE_BUTTON: `${GEN_AI_ACTION_PREFIX} - Deductible Button`,
      EXPLORE_BUTTON: `${GEN_AI_ACTION_PREFIX} - Welcome - Explore Button`,
      HOW_IT_WORKS_LINK: `${GEN_AI_ACTION_PREFIX} - How It Works Link`,
      ID_CARD_BUTTON: `${GEN_AI_ACTION_PREFIX} - ID Card Button`,
      MESSAGE_CENTER_BUTTON: `${GEN_AI_ACTION_PREFIX} - Message Center Button`,
      PROGRAMS_BUTTON: `${GEN_AI_ACTION_PREFIX} - Programs Button`,
      RECENT_CONVERSATION: `${GEN_AI_ACTION_PREFIX} - Recent Conversation`,
      SEARCH_DYNAMIC_PROMPT: `${GEN_AI_ACTION_PREFIX} - Dynamic Prompt - \${query}`,
      SEARCH_STATIC_PROMPT: `${GEN_AI_ACTION_PREFIX} - Static Prompt - \${query}`,
      SEARCH_TYPED: `${GEN_AI_ACTION_PREFIX} - Typed Question`,
      VIEW_ALL_HISTORY: `${GEN_AI_ACTION_PREFIX} - View All History Link`,
      // The reason becomes the end of the tag: `closePrograms('Back')` gives "Gen AI - Programs -
      // Back". Pass a fixed wording for each way of closing, or one way will be counted under
      // several tags.
      closePrograms: (reason: string) => `${GEN_AI_ACTION_PREFIX} - Programs - ${reason}`,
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
    ONBOARDING_VIDEO_PLAYED: 'DASHBOARD_ONBOARDING_VIDEO_PLAYED',
    // The id's spelling and case are kept, so `sectionCard('Claims')` and `sectionCard('claims')`
    // give two different tags.
    sectionCard: (id: string) => `Dashboard - ${id} Card`,
  },
  STATES: {
    DIGITAL_CARE_GUIDE: {
      WELCOME: 'tavrin | care guide | welcome',
      PCP: 'tavrin | care guide | primary care',
      PREVENTIVE_CARE: 'tavrin | care guide | preventive care',
      EXTRAS: 'tavrin | care guide | extras',
      PRESCRIPTIONS: 'tavrin | care guide | prescriptions',
      SUMMARY: 'tavrin | care guide | summary',
    },
    GEN_AI: {
      DASHBOARD: 'tavrin | assistant | home',
      INTRODUCTION: 'tavrin | assistant | introduction',
      LANDING: 'tavrin | assistant | landing',
      MAINTAINANCE: 'tavrin | assistant | maintenance',
      MY_PROGRAMS: 'tavrin | assistant | my programs',
    },
    IN_APP_NOTIFICATION: 'tavrin | dashboard | in-app notification',
    LANDING: 'tavrin | dashboard',
  },
};

/**
 * Has its own `ACTIONS` and `ACTION_ITEMS`, with names that partly overlap those of
 * `DASHBOARD_TAGS`. The two objects must stay apart, since a shallow spread of one over the other
 * would replace the whole `ACTIONS` branch.
 */
export const LEGACY_DASHBOARD_TAGS = {
  ACTIONS: {
    ACCOUNT_SWITCH_PROMPT_ACCESS_NEW_PLAN_BUTTON: 'Dashboard - Your Medicaid Plan Has Ended - Access New Plan Button',
    ACTION_ITEMS: { VIEW_ALL_BUTTON: 'Dashboard - Action Items - View All Button' },
    CLAIMS_ITEM: 'Dashboard - Claims - Claim Link',
    CLAIMS_VIEW_ALL_LINK: 'Dashboard - Claims - View All Link',
    FIND_PHARMACY: 'Dashboard - Pharmacy - Find a Pharmacy Card',
    NATIONS_BENEFITS_LINK: 'Dashboard - NationsBenefits Link',
    PHARMACY_VIEW_MORE: 'Dashboard - Pharmacy - View More Link',
    PLAN_USAGE_SWIPE: 'Dashboard - Plan Usage - Swipe',
    PLAN_USAGE_VIEW_BENEFITS: 'Dashboard - Plan Usage - View Benefits Link',
    PRICE_MEDICATION: 'Dashboard - Pharmacy - Price a Medication Card',
    PROGRAMS: {
      VIEW_ALL_PROGRAMS: 'Dashboard - Programs - View All Link',
      // Built from the title and not from an id, so `viewProgram('Yoga')` gives "Dashboard -
      // Programs - Yoga Card", and a program whose title changes is counted under a new tag.
      viewProgram: (title: string) => `Dashboard - Programs - ${title} Card`,
    },
  },
};
