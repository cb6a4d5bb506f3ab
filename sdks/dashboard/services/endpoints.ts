/*
 * Lists the dashboard's HTTP endpoints and exports each as a constant for the services to call.
 * The table pairs a name with a method and a path, and endpointsOf turns it into the callable
 * form. The names matter beyond this module, as the screen tests use them to set answers and count
 * calls.
 */
import { endpointsOf, http } from '@core/service';

import type { BenefitDetailsResponse, PromptHistoryResponse, WelcomeModalDetails } from './genAi/wire';
import type { InAppNotificationsResponse } from './notifications/wire';
import type { PersonalizationSession } from './personalization/types';
import type { ActionItemsResponse, InteractionTagsResponse } from './personalization/wire';

/**
 * Two paths are both read and written: the session and the assistant's welcome details. The
 * response types describe the body for the compiler only and check nothing at run time. Not all
 * writes carry isRepeatable: interactions, impressions and the session update go without it, so
 * look at it when copying an entry.
 */
export const dashboardEndpoints = {
  GET_ACTION_ITEMS_INTERACTION_TAGS: http.get<InteractionTagsResponse>('/personalization/interaction-tags'),
  GET_PERSONALIZATION_SESSION_ID: http.get<PersonalizationSession>('/personalization/session'),
  GET_RECOMMENDED_ACTION_ITEMS: http.get<ActionItemsResponse>('/personalization/actions'),
  PUBLISH_ACTION_ITEM_EVENT: http.post('/personalization/events', { isRepeatable: true }),
  PUBLISH_ACTION_ITEM_INTERACTION: http.post('/personalization/interactions'),
  PUBLISH_IMPRESSION_ACTION_ITEMS_EVENT: http.post('/personalization/impressions'),
  UPDATE_PERSONALIZATION_SESSION_ID: http.put('/personalization/session'),

  GET_GENAI_BENEFIT_DETAILS: http.get<BenefitDetailsResponse>('/assistant/benefits'),
  GET_GENAI_PROMPT_HISTORY: http.get<PromptHistoryResponse>('/assistant/history'),
  GET_GENAI_WELCOME_MODAL_DETAILS: http.get<WelcomeModalDetails>('/assistant/welcome'),
  UPDATE_GENAI_WELCOME_MODAL_DETAILS: http.put('/assistant/welcome', { isRepeatable: true }),

  GET_IN_APP_NOTIFICATIONS: http.get<InAppNotificationsResponse>('/in-app-notifications'),
  POST_NOTIFICATIONS_FEEDBACK: http.post('/in-app-notifications/feedback', { isRepeatable: true }),

  SUBMIT_CARE_GUIDE: http.post('/care-guide/progress', { isRepeatable: true }),
};

/**
 * A new endpoint has to be named here as well as in the table before a service can import it.
 */
export const {
  GET_ACTION_ITEMS_INTERACTION_TAGS,
  GET_GENAI_BENEFIT_DETAILS,
  GET_GENAI_PROMPT_HISTORY,
  GET_GENAI_WELCOME_MODAL_DETAILS,
  GET_IN_APP_NOTIFICATIONS,
  GET_PERSONALIZATION_SESSION_ID,
  GET_RECOMMENDED_ACTION_ITEMS,
  POST_NOTIFICATIONS_FEEDBACK,
  PUBLISH_ACTION_ITEM_EVENT,
  PUBLISH_ACTION_ITEM_INTERACTION,
  PUBLISH_IMPRESSION_ACTION_ITEMS_EVENT,
  SUBMIT_CARE_GUIDE,
  UPDATE_GENAI_WELCOME_MODAL_DETAILS,
  UPDATE_PERSONALIZATION_SESSION_ID,
} = endpointsOf(dashboardEndpoints);
