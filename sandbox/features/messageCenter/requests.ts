/*
 * Answers two requests from a member: feedback on a care gap, and prior authorization of a
 * medicine. Both parse the body against a schema first, then check what it names against the
 * sandbox's own data, and throw an HttpError when the two disagree. Neither handler records what
 * was sent, so the reply is all that comes of it.
 */
import { z } from 'zod';

import { CareGapFeedBackDescription, CareGapFeedBackID } from '@sdks/caregaps/contract';
import type { PriorAuthorizationResult } from '@sdks/messagecenter/services/types';
import type { FeedbackResponse } from '@sdks/messagecenter/services/wire';
import { drugs } from '@sdks/pharmacy/mocks/catalog';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { timeFromNow } from '../../clock';
import { household } from '../../members';
import { findConversation } from './mailbox';

/**
 * The body is an array of exactly one request, so a bare object or a second element does not
 * parse.
 */
const feedback = z.tuple([
  z.object({
    feedbackMessageRequest: z.object({
      fdbkCustomMessage: z.enum(CareGapFeedBackDescription),
      fdbkResponseId: z.enum(CareGapFeedBackID),
      messageId: z.string(),
      ruleID: z.string(),
    }),
  }),
]);

export function giveFeedback(call: Call): FeedbackResponse {
  const [{ feedbackMessageRequest }] = call.parse(feedback);
  const { ruleId } = findConversation(call, feedbackMessageRequest.messageId);
  // ruleId belongs to the stored message and ruleID to the body. A conversation without a ruleId
  // is refused as well, since undefined never equals a string.
  if (ruleId !== feedbackMessageRequest.ruleID) throw new HttpError(400, 'The message does not come from that rule.');
  return { prcssngDateTime: timeFromNow(0), statusCode: '200', statusDescription: 'Feedback saved' };
}

const authorization = z.object({
  ndcId: z.string(),
  patientDob: z.string(),
  patientFirstName: z.string(),
  patientLastName: z.string(),
  prescriberFaxNumber: z.string().regex(/^\d{10}$/),
  prescriberLastName: z.string().min(1),
});

export function requestPriorAuthorization(call: Call): PriorAuthorizationResult {
  const { ndcId, patientDob, patientFirstName, patientLastName } = call.parse(authorization);
  // One person must match on all three values, letter for letter: a mother's name with her child's
  // date of birth gives a 403.
  const isPatient = household(call.account).some(
    ({ dateOfBirth, firstName, lastName }) =>
      dateOfBirth === patientDob && firstName === patientFirstName && lastName === patientLastName,
  );
  if (!isPatient) throw new HttpError(403, 'That patient is not on your plan.');
  if (!drugs.some((drug) => drug.ndcId === ndcId)) throw new HttpError(400, 'There is no such medicine.');
  return { message: 'Request received', success: true };
}
