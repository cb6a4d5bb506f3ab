import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

import { utilityButtonStyles } from '../components/UtilityButton/utilityButtonStyles';

export const searchStyles = (theme: Theme) => ({
  alerts: {},
  feedbackTextInput: {},
  footNotes: StyleSheet.create({
    footNotecontainer: { marginBottom: 10 * theme.scale, marginRight: 30 * theme.scale },
  }),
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
