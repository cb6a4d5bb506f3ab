/*
 * Canned answers for the care gap endpoints: both list calls give the same member and messages,
 * built once at import, and an update is answered with an empty object.
 */
import { mocksOf } from '@core/service';

import type { careGapEndpoints } from '../services/endpoints';
import { byList, demoMessages } from './messages';

const messages = {
  firstName: 'Maria',
  lastName: 'Alvarez',
  messageInfo: byList(demoMessages((english) => english, '01/05/2026')),
  personId: 'member-1',
};

export const careGapMocks = mocksOf<typeof careGapEndpoints>({
  commercial: {
    CARE_GAP_MESSAGES: messages,
    CARE_GAP_PENDING_MESSAGES: messages,
    CARE_GAP_UPDATE_MESSAGE: {},
  },
});
