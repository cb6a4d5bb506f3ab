import { z } from 'zod';

import { formatDate } from '@core/format';
import { Business, CareGapStatus, PreventiveCareGuide } from '@core/models';
import { CareGapFeatures, CareGapFeedBackID } from '@sdks/caregaps/contract';
import { byList, demoMessages } from '@sdks/caregaps/mocks/messages';
import type { CareGapMessage, CareGapMessages } from '@sdks/caregaps/services/types';

import type { Call } from '../backend/Call';
import type { SandboxFeature } from '../backend/feature';
import { dayFromNow } from '../clock';
import { rememberFor } from '../state';
import { takesMedicine } from './claims/claimRecords';
import { isDue } from './preventiveCare';

const answersOf = rememberFor(() => new Map<string, Pick<CareGapMessage, 'lastUpdatedDate' | 'status'>>());

const feedback = z.object({
  actionTaken: z.enum(CareGapStatus),
  fdbkResponseId: z.enum(CareGapFeedBackID),
  messageId: z.string(),
  personalizedSessionId: z.string(),
  ruleID: z.string(),
});

/** Whom a message can concern. One that is not listed concerns everyone. */
const CONCERNS: Partial<Record<string, (call: Call) => boolean>> = {
  'flu-shot': (call) => isDue(call, PreventiveCareGuide.ServiceCode.FLU),
  'home-delivery': takesMedicine,
};

function messages(call: Call): CareGapMessages {
  const { account, person, say } = call;
  const raised = account.traits.includes('firstVisit')
    ? []
    : demoMessages(say, formatDate(dayFromNow(-18))).filter(({ messageId }) => CONCERNS[messageId]?.(call) ?? true);
  const messageInfo = byList(raised.map((message) => ({ ...message, ...answersOf(person).get(message.messageId) })));
  return { firstName: person.firstName, lastName: person.lastName, messageInfo, personId: person.mbrUid };
}

export const careGaps: SandboxFeature = {
  flags: ({ business, traits }) =>
    business === Business.COMMERCIAL && !traits.includes('inactive') ? [CareGapFeatures.CARE_GAP] : [],
  operations: {
    CARE_GAP_MESSAGES: messages,
    CARE_GAP_PENDING_MESSAGES: messages,
    CARE_GAP_UPDATE_MESSAGE(call) {
      const { actionTaken, messageId } = call.parse(feedback);
      answersOf(call.person).set(messageId, { lastUpdatedDate: formatDate(dayFromNow(0)), status: actionTaken });
      return {};
    },
  },
};
