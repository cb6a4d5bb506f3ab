/*
 * Sends a one-time code to a contact of the registering member and checks it. Both steps find the
 * flow by the call's token and use the flow's token as the key for the code; a right code moves
 * the flow on to 'account', which the account steps require.
 */
import { z } from 'zod';

import { ContactInfoSubType } from '@core/models';
import { ValidateOtpFailureReason } from '@sdks/auth/constants';
import type { CodeCheckResponse, CodeSentResponse } from '@sdks/auth/contract';

import type { Call } from '../../../backend/Call';
import { HttpError } from '../../../backend/HttpError';
import { checkCode, contactsOf, sendCode } from '../codes';
import { newToken } from '../proof';
import { flowOf } from './flows';

const channel = z.enum(ContactInfoSubType);
const sendBody = z.union([
  z.object({ channel, contactUid: z.string().optional(), recoveryNbr: z.string().optional() }),
  z.object({ subType: channel, value: z.string() }),
]);

export function sendRegistrationCode(call: Call): CodeSentResponse {
  // 'account' is accepted too, so another code can be sent after one was already right.
  const { member, token } = flowOf(call, 'code', 'account');
  const body = call.parse(sendBody);
  // A recovery number in the form stands in for the phone on file, in a copy that leaves the
  // member as is.
  const contacts = contactsOf({ ...member, phone: ('channel' in body && body.recoveryNbr) || member.phone });
  const contact = contacts.find((candidate) =>
    'channel' in body
      ? candidate.channel === body.channel && (body.recoveryNbr || candidate.uid === body.contactUid)
      : candidate.channel === body.subType && candidate.masked === body.value,
  );
  if (!contact) throw new HttpError(400, { code: 'INVALID_NUMBER' });
  sendCode(token, contact);
  return { contactUid: contact.uid };
}

export function checkRegistrationCode(call: Call): CodeCheckResponse {
  const flow = flowOf(call, 'code', 'account');
  const { fingerprint, otp } = call.parse(z.object({ fingerprint: z.boolean().optional(), otp: z.string() }));
  const { count, valid } = checkCode(flow.token, otp);
  if (!valid) throw new HttpError(400, { code: ValidateOtpFailureReason.INVALID, count });
  flow.stage = 'account';
  // These tokens are not filed in flows; the flow is still found by its own.
  return { email: flow.member.email, fingerprint: fingerprint ? newToken() : undefined, token: newToken() };
}
