import { FreeTextSearchFeedback } from '../screens/FreeTextSearchFeedback/FreeTextSearchFeedback';
import { MessagesAndNotices } from '../screens/MessagesAndNotices/MessagesAndNotices';
import { TundrelProcedures } from '../screens/TundrelProcedures/TundrelProcedures';
import { ViewAllPrograms } from '../screens/ViewAllPrograms/ViewAllPrograms';
import { Screen } from './routes';
import type { ProviderFinderScreens } from './types';

export const searchScreens = {
  [Screen.FREE_TEXT_SEARCH_FEEDBACK]: {
    getComponent: () => FreeTextSearchFeedback,
    title: ({ content }) => content.freeTextSearchFeedback.title,
  },
  [Screen.TUNDREL_PROCEDURES]: {
    getComponent: () => TundrelProcedures,
    title: ({ content }) => content.tundrelProcedures.title,
  },
  [Screen.VIEW_ALL_PROGRAMS]: {
    getComponent: () => ViewAllPrograms,
    title: ({ content }) => content.viewAllPrograms.title,
  },
  [Screen.MESSAGES_AND_NOTICES]: {
    getComponent: () => MessagesAndNotices,
    title: ({ content }) => content.alerts.notices,
  },
} satisfies ProviderFinderScreens;
