/*
 * Translates between the app's recovery requests and the field names of the commercial back end.
 * Each class serves one step of the recovery and holds no state; the request side renames and
 * tidies fields, and the response side picks out what the app needs. Two of the adapters also
 * decide on failures: the member search refuses certain answers, and the bypass token one refuses
 * a request without a token.
 */
import { isBrand } from '@core/models';
import * as Auth from '@core/models/auth';
import { AbstractAdapter } from '@core/service';
import { isTrue } from '@core/utils';

import {
  AccountRecoveryMemberHardStopError,
  AccountRecoveryMemberInvalidBrandError,
} from '../../../utils/errors/accountRecovery';
import { toWireDate } from '../../dates';
import { transformOtpResponse } from '../../otpContacts';
import type {
  BypassTokenRequest,
  MemberSearchRequest,
  MemberSearchResult,
  ResetEmailRequest,
  ResetPasswordRequest,
  SendCodeRequest,
  ValidateAnswersRequest,
  ValidateCodeRequest,
  ValidateCodeResult,
} from '../types';
import type { MemberSearchResponse, SendCodeResponse, ValidateAnswersResponse, ValidateCodeResponse } from '../wire';

export class CommercialAccountRecoveryMemberSearchAdapter extends AbstractAdapter {
  transformRequest(request: MemberSearchRequest) {
    return {
      activationCd: request.activationCode,
      alternateId: request.alternateId,
      dob: toWireDate(request.dateOfBirth),
      emailId: request.emailAddress,
      employeeId: request.employeeId,
      firstName: request.firstName,
      hcid: request.hcid,
      lastName: request.lastName,
      recoverPassword: request.recoverPassword,
      stateRID: request.stateRid,
    };
  }

  transformResponse(response: MemberSearchResponse): MemberSearchResult {
    // Only the first brand counts, and a missing list leaves `brandCode` undefined, which the
    // brand check refuses.
    const { authenticationType, brandCd: [brandCode] = [], threatType } = response;
    // Checked before the brand, so a member who is stopped gets that error even with an unknown
    // brand.
    if (threatType === Auth.SuggestedAction.STOP) throw new AccountRecoveryMemberHardStopError();
    if (!isBrand(brandCode)) throw new AccountRecoveryMemberInvalidBrandError();
    // The two flags need exact matches: `showTrustDeviceOption` is true for "TRUE" but false for
    // "true" or a missing value. Without an `authenticationType` the security questions stay
    // undefined.
    return {
      brandCode,
      memberType: response.mbrType,
      mfaRiskId: response.mfaRiskId,
      otpOptions: transformOtpResponse(authenticationType?.otp?.contact),
      securityQuestions: authenticationType?.secretQuestions,
      showTrustDeviceOption: response.showTrustDeviceOption === 'TRUE',
      strictTwoFactorChallenge: response.multifactor === 'OTP',
      threatType,
      token: response.token,
      webguid: response.webguid,
    };
  }
}

export class CommercialAccountRecoverySendOneTimePasswordAdapter extends AbstractAdapter {
  transformRequest({ channel, id, memberType, resetPasswordBypassToken, webGuid }: SendCodeRequest) {
    return { channel, contactUid: id, linkToken: resetPasswordBypassToken, mbrType: memberType, webGuid };
  }

  /**
   * An answer that is undefined becomes an empty object, so the caller can read its fields.
   */
  transformResponse(response: SendCodeResponse = {}): SendCodeResponse {
    return response;
  }
}

export class CommercialAccountRecoveryValidateOneTimePasswordAdapter extends AbstractAdapter {
  transformRequest(request: ValidateCodeRequest) {
    const { contactUid, firstName, hcid, lastName, mfaDeviceId, mfaRiskId, mfaUserId, webGuid } = request;
    return {
      contactUid,
      // Unlike the member search, this operation takes the date as it was typed.
      dob: request.dateOfBirth,
      firstName,
      hcid,
      lastName,
      linkToken: request.resetPasswordBypassToken,
      mfaDeviceId,
      mfaRiskId,
      mfaUserId,
      otp: request.oneTimePassword.trim(),
      webGuid,
    };
  }

  transformResponse({
    count,
    pfrememberme,
    recoverCredentialsToken,
    token,
    username,
    valid,
  }: ValidateCodeResponse): ValidateCodeResult {
    // `valid` becomes a real boolean here, because the service compares it with `false`; the text
    // "false" would slip through. `count` stays as it came and is made a number there.
    return {
      count,
      pingFederatedRememberMe: pfrememberme,
      recoverCredentialsToken,
      token,
      username,
      valid: isTrue(valid),
    };
  }
}

export class CommercialAccountRecoveryValidateSecurityQuestionAdapter extends AbstractAdapter {
  transformRequest({ securityQuestions, webGuid }: ValidateAnswersRequest) {
    // Answers are trimmed, so " Denver " is sent as "Denver", and an unanswered question is sent
    // with an empty text rather than dropped.
    return {
      secretQuestionAnswers: securityQuestions.map(({ answer = '', question }) => ({
        securityAnswer: answer.trim(),
        securityQuestion: question,
      })),
      webGuid,
    };
  }

  transformResponse({ token, username }: ValidateAnswersResponse): ValidateAnswersResponse {
    return { token, username };
  }
}

export class CommercialAccountRecoveryResetPasswordAdapter extends AbstractAdapter {
  transformRequest({ brandCode, confirmPassword, newPassword, webGuid }: ResetPasswordRequest) {
    // The passwords go out unchanged, since trimming would alter what the member chose.
    return { brandCd: brandCode, confirmPassword, newPassword, webGuid };
  }

  transformSendResetPasswordEmailRequest({ recoverPassword, recoverUsername, sendEmail, webGuid }: ResetEmailRequest) {
    return {
      recoverPwd: String(recoverPassword),
      recoverUserNm: String(recoverUsername),
      sendEmail: String(sendEmail),
      webGuid,
    };
  }
}

/**
 * The service reads the answer with the member search adapter, so this class defines no response
 * side.
 */
export class CommercialValidateResetPasswordBypassTokenAdapter extends AbstractAdapter {
  transformRequest({ fingerprint, resetPasswordBypassToken }: BypassTokenRequest) {
    // An empty token is refused as well as a missing one, before anything is sent.
    if (!resetPasswordBypassToken) throw new Error('field missing from validate reset password bypass token request');
    return { fingerprint, linkToken: resetPasswordBypassToken };
  }
}
