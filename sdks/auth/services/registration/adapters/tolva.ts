import { getContactInfoType } from '@core/models';
import * as Auth from '@core/models/auth';
import { AbstractAdapter } from '@core/service';

import { ValidateMemberInfoHardStopError } from '../../../utils/errors/registration';
import type { MemberInformation } from '../../memberInformation';
import { transformOTPContactDetails } from '../../otpContacts';
import type {
  CheckCodeRequest,
  CreateAccountRequest,
  SendCodeRequest,
  UsernameRequest,
  ValidatedMember,
} from '../types';
import type { TolvaMemberValidation, UsernameSuggestionsResponse } from '../wire';

const CHALLENGES: unknown[] = [Auth.ThreatAssessmentStatus.TWO_FACTOR, Auth.ThreatAssessmentStatus.AUTHENTICATE];

/** The back end knows the registration by its token, and answers these steps with nothing but their status. */
abstract class RequestOnlyAdapter extends AbstractAdapter {
  transformResponse() {
    return {};
  }
}

export class TolvaRegistrationValidateMemberAdapter extends AbstractAdapter {
  transformRequest({ dateOfBirth, firstName, hcid, lastName, stateRid }: MemberInformation) {
    return { dateOfBirth, firstName, hasAcceptedTandC: true, hcid, lastName, pingCookie: '', rid: stateRid };
  }

  transformResponse({
    caregiverRequired,
    memberContactDetails,
    threatAssessment,
  }: TolvaMemberValidation): ValidatedMember {
    if (threatAssessment?.suggestedAction === Auth.SuggestedAction.STOP) throw new ValidateMemberInfoHardStopError();
    return {
      caregiverRequired,
      multifactorAction: CHALLENGES.includes(threatAssessment?.status)
        ? Auth.MultifactorAction.AUTHENTICATE
        : Auth.MultifactorAction.CONTINUE,
      otpOptions: transformOTPContactDetails(memberContactDetails),
    };
  }
}

export class TolvaRegistrationSendOneTimePasswordAdapter extends RequestOnlyAdapter {
  transformRequest({ channel, id, newRecoveryNumber }: SendCodeRequest) {
    const value = newRecoveryNumber || id;
    if (!value) throw new Error('newRecoveryNumber or id field is missing from tolva registration send otp request');
    return { subType: channel, type: getContactInfoType(channel), value };
  }
}

export class TolvaRegistrationValidateOneTimePasswordAdapter extends RequestOnlyAdapter {
  transformRequest({ otp, rememberDevice = false }: CheckCodeRequest) {
    return { otp, saveCookie: rememberDevice };
  }
}

export class TolvaCreateDigitalAccountAdapter extends RequestOnlyAdapter {
  transformRequest({
    accountRecovery,
    caregiverInformation,
    email,
    password,
    securityQuestions = [],
    username,
  }: CreateAccountRequest) {
    return {
      accountRecovery: { number: accountRecovery?.phoneNumber, type: accountRecovery?.type },
      caregiverInformation: caregiverInformation?.firstName ? caregiverInformation : undefined,
      email,
      password,
      questionAnswers: securityQuestions.map(({ answer, question }) => ({ answer, question })),
      username,
    };
  }
}

export class TolvaUsernameSuggestionsAdapter extends AbstractAdapter {
  transformRequest({ returnSuggestions, username }: UsernameRequest) {
    return { returnSuggestions, username };
  }

  transformResponse({ usernameSuggestions }: UsernameSuggestionsResponse = {}) {
    return { usernames: usernameSuggestions };
  }
}
