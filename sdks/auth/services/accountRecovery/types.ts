import type { ContactInfoSubType } from '@core/models';

import type { MemberInformation } from '../memberInformation';
import type { OtpContact } from '../otpContacts';
import type { MemberSearchResponse, SendCodeResponse, ValidateAnswersResponse, ValidateCodeResponse } from './wire';

export interface SecurityQuestion {
  answer?: string;
  question: string;
  /** Tolva only. */
  questionNumber?: number;
}

export interface MemberSearchRequest extends Omit<MemberInformation, 'hcidBypassToken'> {
  /** Asks for a reset link by e-mail. */
  recoverPassword?: boolean;
}

export interface MemberSearchResult {
  brandCode?: string;
  memberType?: string;
  mfaRiskId?: string;
  otpOptions: OtpContact[];
  securityQuestions?: SecurityQuestion[];
  showTrustDeviceOption: boolean;
  strictTwoFactorChallenge: boolean;
  threatType?: string;
  token?: string;
  webguid?: string;
}

export interface SendCodeRequest {
  channel: ContactInfoSubType;
  id: string;
  memberType?: string;
  resetPasswordBypassToken?: string;
  webGuid?: string;
}

export interface ValidateCodeRequest extends SendCodeResponse {
  dateOfBirth?: string;
  firstName?: string;
  hcid?: string;
  lastName?: string;
  mfaRiskId?: string;
  oneTimePassword: string;
  pingCookie?: string;
  resetPasswordBypassToken?: string;
  saveCookie?: boolean;
  webGuid?: string;
}

export interface ValidateCodeResult extends ValidateAnswersResponse {
  count?: number;
  pingFederatedRememberMe?: string;
  recoverCredentialsToken?: string;
  valid?: boolean;
}

export interface ValidateAnswersRequest {
  securityQuestions: SecurityQuestion[];
  webGuid?: string;
}

export interface ResetPasswordRequest {
  brandCode?: string;
  confirmPassword: string;
  newPassword: string;
  webGuid?: string;
}

export interface ResetEmailRequest {
  recoverPassword: boolean;
  recoverUsername: boolean;
  sendEmail: boolean;
  webGuid?: string;
}

export interface BypassTokenRequest {
  fingerprint?: string;
  resetPasswordBypassToken?: string;
}

interface RequestAdapter<Request> {
  transformRequest(request: Request): object;
}

interface Adapter<Request, Response, Result> extends RequestAdapter<Request> {
  transformResponse(response: Response): Result;
}

export interface AccountRecoveryAdapters {
  accountRecoveryMemberSearchAdapter: Adapter<MemberSearchRequest, MemberSearchResponse, MemberSearchResult>;
  accountRecoveryResetPasswordAdapter: RequestAdapter<ResetPasswordRequest>;
  accountRecoverySendOneTimePasswordAdapter: Adapter<SendCodeRequest, SendCodeResponse | undefined, SendCodeResponse>;
  accountRecoveryValidateOneTimePasswordAdapter: Adapter<ValidateCodeRequest, ValidateCodeResponse, ValidateCodeResult>;
  accountRecoveryValidateSecurityQuestion: Adapter<
    ValidateAnswersRequest,
    ValidateAnswersResponse,
    ValidateAnswersResponse
  >;
  validateResetPasswordBypassTokenAdapter: RequestAdapter<BypassTokenRequest>;
}
