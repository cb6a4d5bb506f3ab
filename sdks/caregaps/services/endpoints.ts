/*
 * Declares two reads and one write for care gaps and derives the endpoint objects that the service
 * calls. The mocks are typed by the same declaration.
 */
import { endpointsOf, http } from '@core/service';

import type { CareGapResponse } from './types';

export const careGapEndpoints = {
  CARE_GAP_MESSAGES: http.get<CareGapResponse>('/care-gaps/messages'),
  CARE_GAP_PENDING_MESSAGES: http.get<CareGapResponse>('/care-gaps/messages/pending'),
  CARE_GAP_UPDATE_MESSAGE: http.post('/care-gaps/feedback', { isRepeatable: true }),
};

export const { CARE_GAP_MESSAGES, CARE_GAP_PENDING_MESSAGES, CARE_GAP_UPDATE_MESSAGE } = endpointsOf(careGapEndpoints);
