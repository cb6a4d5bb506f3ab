import type { Theme } from '@core/host';

import { utilityButtonStyles } from '../components/UtilityButton/utilityButtonStyles';

export const searchStyles = (theme: Theme) => ({
  alerts: {},
  feedbackTextInput: {},
  footNotes: {},
  freeTextSearchContent: {},
  freeTextSearchFeedback: {},
  freeTextSearchMoreExamples: {},
  freeTextSearchSimilarSearches: {},
  freeTextSearchSuggestions: {},
  lookupProvider: {},
  lookupSearch: {},
  messagesAndNotices: {},
  onsiteClinicsProgramDrawer: {},
  programs: {},
  quickLinks: {},
  quickLinksAlert: {},
  quickLinksCategory: {},
  quickLinksFeedback: {},
  reroRaroLiveChat: {},
  searchCriteriaSuggestions: {},
  searchResultAlerts: {},
  tryBetaButton: {},
  tundrelProcedures: {},
  tundrelProceduresCard: {},
  utilityButton: utilityButtonStyles(theme),
  viewAllPrograms: {},
});
