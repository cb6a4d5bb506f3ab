import { getContactInfoType } from '@core/models';
import * as Auth from '@core/models/auth';
import { AbstractAdapter } from '@core/service';

import { transformOTPContactDetails } from '../../otpContacts';
import type {
  MemberSearchRequest,
  MemberSearchResult,
  ResetPasswordRequest,
  SecurityQuestion,
  SendCodeRequest,
  ValidateAnswersRequest,
  ValidateCodeRequest,
  ValidateCodeResult,
} from '../types';
import type { MemberSearchResponse, SendCodeResponse, ValidateAnswersResponse, ValidateCodeResponse } from '../wire';

const QUESTIONS_ASKED = 2;

function pickQuestions(questions: MemberSearchResponse['questions'] = []): SecurityQuestion[] {
  return questions
    .map((question) => ({ ...question, order: Math.random() }))
    .sort((a, b) => a.order - b.order)
    .slice(0, QUESTIONS_ASKED)
    .filter(({ text }) => text)
    .map(({ id, text }) => ({ answer: '', question: text, questionNumber: id }));
}

export class TolvaAccountRecoveryMemberSearchAdapter extends AbstractAdapter {
  transformRequest({ dateOfBirth, firstName, hcid, lastName, stateRid }: MemberSearchRequest) {
    return { dateOfBirth, firstName, hcid, lastName, rid: stateRid };
  }

  transformResponse({ memberContactDetails, questions, threatAssessment }: MemberSearchResponse): MemberSearchResult {
    return {
      otpOptions: transformOTPContactDetails(memberContactDetails),
      securityQuestions: pickQuestions(questions),
      showTrustDeviceOption: true,
      strictTwoFactorChallenge: false,
      threatType: Auth.getThreatType(threatAssessment?.status),
    };
  }
}

export class TolvaAccountRecoverySendOneTimePasswordAdapter extends AbstractAdapter {
  transformRequest({ channel, id }: SendCodeRequest) {
    return { subType: channel, type: getContactInfoType(channel), value: id };
  }

  transformResponse(): SendCodeResponse {
    return {};
  }
}

export class TolvaAccountRecoveryValidateOneTimePasswordAdapter extends AbstractAdapter {
  transformRequest({ oneTimePassword, pingCookie, saveCookie = false }: ValidateCodeRequest) {
    return { otp: oneTimePassword, passcode: oneTimePassword, pingCookie, saveCookie };
  }

  transformResponse({ pingCookie, username }: ValidateCodeResponse): ValidateCodeResult {
    return { pingFederatedRememberMe: pingCookie, username };
  }
}

export class TolvaAccountRecoveryValidateSecurityQuestionAdapter extends AbstractAdapter {
  transformRequest({ securityQuestions }: ValidateAnswersRequest) {
    // The answer travels in the field that held the question.
    return { questions: securityQuestions.map(({ answer, questionNumber }) => ({ id: questionNumber, text: answer })) };
  }

  transformResponse({ username }: ValidateAnswersResponse): ValidateAnswersResponse {
    return { username };
  }
}

export class TolvaAccountRecoveryResetPasswordAdapter extends AbstractAdapter {
  transformRequest({ newPassword }: ResetPasswordRequest) {
    return { newPassword };
  }
}

export class TolvaValidateResetPasswordBypassTokenAdapter extends AbstractAdapter {
  transformRequest(): never {
    throw new Error('Method not implemented.');
  }
}
