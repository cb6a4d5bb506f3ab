import { endpointsOf, http } from '@core/service';

import type { CareGapMessages, PersonalizationSession } from './types';

export const careGapEndpoints = {
  CARE_GAP_MESSAGES: http.get<CareGapMessages>('/care-gaps/messages'),
  CARE_GAP_PENDING_MESSAGES: http.get<CareGapMessages>('/care-gaps/messages/pending'),
  CARE_GAP_UPDATE_MESSAGE: http.post('/care-gaps/feedback'),
  GET_PERSONALIZATION_SESSION_ID: http.get<PersonalizationSession>('/personalization/session'),
};

export const { CARE_GAP_MESSAGES, CARE_GAP_PENDING_MESSAGES, CARE_GAP_UPDATE_MESSAGE, GET_PERSONALIZATION_SESSION_ID } =
  endpointsOf(careGapEndpoints);
