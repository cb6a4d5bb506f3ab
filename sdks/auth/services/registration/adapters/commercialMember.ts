import { ContactInfoSubType, isBrand } from '@core/models';
import * as Auth from '@core/models/auth';
import { AbstractAdapter } from '@core/service';
import { isTrue } from '@core/utils';

import {
  ValidateMemberInfoAlreadyRegisteredError,
  ValidateMemberInfoHardStopError,
  ValidateMemberInfoInvalidBrandError,
} from '../../../utils/errors/registration';
import { toWireDate } from '../../dates';
import type { MemberInformation } from '../../memberInformation';
import { transformOtpResponse } from '../../otpContacts';
import type { ValidatedMember } from '../types';
import type { CommercialMemberValidation } from '../wire';

const { AUTHENTICATE, CONTINUE, STRICT_AUTHENTICATE } = Auth.MultifactorAction;

function validationBody(member: MemberInformation) {
  const { activationCode, alternateId, dateOfBirth, employeeId, firstName, hcid, hcidBypassToken, lastName, stateRid } =
    member;
  return {
    activationCd: activationCode,
    alternateId,
    dob: toWireDate(dateOfBirth),
    employeeId,
    firstName,
    hcid,
    lastName,
    mbrUniqueId: hcidBypassToken,
    pingCookie: '',
    stateRID: stateRid,
  };
}

function toValidatedMember(response: CommercialMemberValidation, isStrict: boolean): ValidatedMember {
  const { authenticationType, brandCd, threatType, webguid } = response;
  if (threatType === 'STOP') throw new ValidateMemberInfoHardStopError();
  if (webguid) throw new ValidateMemberInfoAlreadyRegisteredError();
  const brandCode = brandCd?.[0];
  if (!isBrand(brandCode)) throw new ValidateMemberInfoInvalidBrandError();

  const challenge = isStrict ? STRICT_AUTHENTICATE : AUTHENTICATE;
  return {
    brandCode,
    multifactorAction: threatType === 'AUTHENTICATE' ? challenge : CONTINUE,
    otpOptions: transformOtpResponse(authenticationType?.otp?.contact),
  };
}

export class CommercialRegistrationValidateMemberAdapter extends AbstractAdapter {
  transformRequest(member: MemberInformation) {
    return validationBody(member);
  }

  transformResponse(response: CommercialMemberValidation): ValidatedMember {
    return { ...toValidatedMember(response, Boolean(response.multifactor)), mfaRiskId: response.mfaRiskId };
  }
}

export class CommercialOKTARegistrationValidateMemberAdapter extends AbstractAdapter {
  transformRequest(member: MemberInformation) {
    return { ...validationBody(member), isHcidRegistrationFlow: member.isHcidFreeRegistration };
  }

  transformResponse(response: CommercialMemberValidation): ValidatedMember {
    const { email, emailUid, enforceStrict2FA, webguid } = response;
    // Here an existing account counts for more than a stop.
    if (webguid) throw new ValidateMemberInfoAlreadyRegisteredError();
    const member = toValidatedMember(response, isTrue(enforceStrict2FA));
    const emailContacts = email && emailUid ? [{ channel: ContactInfoSubType.EMAIL, id: emailUid, value: email }] : [];
    return {
      ...member,
      contactMethods: [...member.otpOptions, ...emailContacts],
      contactUid: member.otpOptions.find(({ id }) => id)?.id,
      email,
    };
  }
}

export class CommercialValidateHcidBypassTokenAdapter extends AbstractAdapter {
  transformRequest({ token }: { token: string }) {
    if (!token) throw new Error('field missing from validate hcid bypass token request');
    return { uniqueId: token };
  }
}
