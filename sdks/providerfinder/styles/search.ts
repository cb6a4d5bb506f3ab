/*
 * Builds the styles for entering a search and for the alerts, programs, quick links, notices and
 * chat around it. Some builders return several groups and are spread, while others return one
 * group and are stored under a key. `defaultStyles` merges the result after the landing's styles
 * and before those of the results.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

import { alertsStyles } from '../components/Alerts/alertsStyles';
import { freeTextSearchStyles } from '../components/FreeTextSearch/freeTextSearchStyles';
import { lookupProviderStyles, lookupSearchStyles } from '../components/LookupSearch/lookupSearchStyles';
import { programsStyles } from '../components/Programs/programsStyles';
import { quickLinksStyles } from '../components/QuickLinks/quickLinksStyles';
import { reroRaroLiveChatStyles } from '../components/ReroRaroLiveChat/reroRaroLiveChatStyles';
import { searchResultAlertsStyles } from '../components/SearchResultAlerts/searchResultAlertsStyles';
import { utilityButtonStyles } from '../components/UtilityButton/utilityButtonStyles';
import { freeTextSearchFeedbackStyles } from '../screens/FreeTextSearchFeedback/freeTextSearchFeedbackStyles';
import { messagesAndNoticesStyles } from '../screens/MessagesAndNotices/messagesAndNoticesStyles';
import { tundrelProceduresStyles } from '../screens/TundrelProcedures/tundrelProceduresStyles';

/**
 * Moving a builder between the spread and keyed forms changes the path by which its styles are
 * read. In `footNotes`, the container's margins follow the scale, giving 20 and 60 at a scale of
 * 2, while the bullets keep a right margin of 0.
 */
export const searchStyles = (theme: Theme) => ({
  ...freeTextSearchStyles(theme),
  ...freeTextSearchFeedbackStyles(theme),
  ...programsStyles(theme),
  ...quickLinksStyles(theme),
  ...tundrelProceduresStyles(theme),
  messagesAndNotices: messagesAndNoticesStyles(theme),
  searchResultAlerts: searchResultAlertsStyles(theme),
  alerts: alertsStyles(theme),
  footNotes: StyleSheet.create({
    footNoteBullets: { marginRight: 0 },
    footNotecontainer: { marginBottom: 10 * theme.scale, marginRight: 30 * theme.scale },
  }),
  lookupProvider: lookupProviderStyles(theme),
  lookupSearch: lookupSearchStyles(theme),
  reroRaroLiveChat: reroRaroLiveChatStyles(theme),
  utilityButton: utilityButtonStyles(theme),
});
