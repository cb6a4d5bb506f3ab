import { AbstractAdapter } from '@core/service';

import type { AuthServiceContext } from '../../AuthServiceContext';
import { hasMemberInformation } from '../../memberInformation';
import { getCodeError } from '../../otpErrors';
import type { CheckCodeRequest, CheckedCode, SendCodeRequest } from '../types';
import type { CodeCheckResponse, CodeSentResponse } from '../wire';
import { isHcidFree, memberFields } from './commercialFields';

const NEEDED_TO_SEND = [
  ['firstName', 'firstName'],
  ['lastName', 'lastName'],
  ['dateOfBirth', 'date of birth'],
  ['brandCode', 'brand code'],
] as const;

function sendBody({ channel, memberInformation, newRecoveryNumber }: SendCodeRequest, contactUid?: string) {
  for (const [field, name] of NEEDED_TO_SEND) {
    if (!memberInformation[field]) throw new Error(`field ${name} is missing from registration send otp request`);
  }
  return {
    ...memberFields(memberInformation),
    brand: memberInformation.brandCode,
    channel,
    contactUid,
    recoveryNbr: newRecoveryNumber,
  };
}

function checkBody(
  { contactId, memberInformation, otp, rememberDevice }: CheckCodeRequest,
  identifierOptional: boolean,
) {
  if (!memberInformation.brandCode || !otp || !hasMemberInformation(memberInformation, identifierOptional)) {
    throw new Error('field missing from validate one time password request');
  }
  return {
    ...memberFields(memberInformation),
    brand: memberInformation.brandCode,
    contactUid: contactId,
    fingerprint: rememberDevice,
    otp: otp.trim(),
  };
}

const toRefusal = (response: CodeCheckResponse) =>
  getCodeError(response) ?? new Error('The one-time password was refused');

export class CommercialRegistrationSendOneTimePasswordAdapter extends AbstractAdapter {
  transformRequest(request: SendCodeRequest) {
    return sendBody(request, request.id);
  }

  transformResponse({ mfaDeviceId, mfaUserId }: CodeSentResponse): CodeSentResponse {
    return { mfaDeviceId, mfaUserId };
  }
}

export class CommercialRegistrationSendOneTimePasswordOktaAdapter extends AbstractAdapter {
  transformRequest(request: SendCodeRequest) {
    return sendBody(request, request.newRecoveryNumber ? undefined : request.contactUid);
  }

  transformResponse({ contactUid, mfaDeviceId, mfaUserId }: CodeSentResponse = {}): CodeSentResponse {
    return { contactUid, mfaDeviceId, mfaUserId };
  }
}

export class CommercialRegistrationValidateOneTimePasswordAdapter extends AbstractAdapter {
  transformRequest(request: CheckCodeRequest) {
    const body = checkBody(request, false);
    const { mfaDeviceId, mfaRiskId, mfaUserId } = request;
    if (!mfaDeviceId || !mfaRiskId || !mfaUserId)
      throw new Error('mfa id missing from validate one time password data');
    return { ...body, mfaDeviceId, mfaRiskId, mfaUserId };
  }

  transformResponse(response: CodeCheckResponse): CheckedCode {
    if (String(response.valid) !== 'false') return { fingerprint: response.fingerprint };
    throw toRefusal(response);
  }
}

export class CommercialRegistrationValidateOneTimePasswordOktaAdapter extends AbstractAdapter<AuthServiceContext> {
  transformRequest(request: CheckCodeRequest) {
    return checkBody(request, isHcidFree(this.context));
  }

  transformResponse(response: CodeCheckResponse): CheckedCode {
    const { email, fingerprint, token } = response;
    if (!token) throw toRefusal(response);
    return { email, fingerprint, validatedToken: token };
  }
}
