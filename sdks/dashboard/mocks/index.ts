/*
 * Supplies canned answers for the commercial dashboard endpoints, with the table typed against the
 * endpoint definitions.
 */
import { mocksOf } from '@core/service';

import type { dashboardEndpoints } from '../services/endpoints';
import { actionItemsResponse, mockActionItems } from './actionItems';

/**
 * The defaults describe a quiet home: no notifications, no prompt history and a welcome that
 * counts as already explored. Amounts are strings, and each accumulated value is below its limit:
 * 1120 of 1500 leaves 380 for the individual, 1810 of 3000 leaves 1190 for the family. The action
 * items are built when the module loads, in English.
 */
export const dashboardMocks = mocksOf<typeof dashboardEndpoints>({
  commercial: {
    GET_ACTION_ITEMS_INTERACTION_TAGS: { analyticsAction: [], analyticsState: [], navigation: [] },
    GET_GENAI_BENEFIT_DETAILS: {
      costShare: [
        {
          planProgress: [
            { accumulated: '1120', benefitType: 'Deductible', coverageLevel: 'Individual', limit: '1500' },
            { accumulated: '1810', benefitType: 'Deductible', coverageLevel: 'Family', limit: '3000' },
          ],
          planType: 'MED',
        },
      ],
    },
    GET_GENAI_PROMPT_HISTORY: { data: { events: [] } },
    GET_GENAI_WELCOME_MODAL_DETAILS: { hasExploredGenAI: true },
    GET_IN_APP_NOTIFICATIONS: { messages: [] },
    GET_PERSONALIZATION_SESSION_ID: { personalizedSessionId: 'session-1' },
    GET_RECOMMENDED_ACTION_ITEMS: actionItemsResponse(mockActionItems()),
    POST_NOTIFICATIONS_FEEDBACK: {},
    PUBLISH_ACTION_ITEM_EVENT: {},
    PUBLISH_ACTION_ITEM_INTERACTION: {},
    PUBLISH_IMPRESSION_ACTION_ITEMS_EVENT: {},
    SUBMIT_CARE_GUIDE: {},
    UPDATE_GENAI_WELCOME_MODAL_DETAILS: {},
    UPDATE_PERSONALIZATION_SESSION_ID: {},
  },
});
