import type { CommercialContactRecord, TolvaContactRecord } from '../otpContacts';

/** The `code` of a refused recovery call. */
export enum RecoveryErrorCode {
  MEMBER_NOT_FOUND = '3001',
  UNREGISTERED_MEMBER = '3013',
  UNREGISTERED_MINOR = '3014',
  PASSWORD_REUSED = '3030',
}

/** The `authErr` of refused security answers. */
export enum SecurityQuestionsFailure {
  ACCOUNT_DISABLED = 'ACCOUNT_DISABLED',
  ANSWER_NOT_MATCHED = 'ANSWER_NOT_MATCHED',
  INVALID_ELIGIBILITY = 'INVALID_ELIGIBILITY',
  MARKET_UNSUPPORTED = 'MARKET_UNSUPPORTED',
}

interface CommercialMemberSearchResponse {
  authenticationType?: { otp?: { contact?: CommercialContactRecord[] }; secretQuestions?: { question: string }[] };
  brandCd?: string[];
  mbrType?: string;
  mfaRiskId?: string;
  /** "OTP" when only a code will do. */
  multifactor?: string;
  showTrustDeviceOption?: string;
  threatType?: string;
  token?: string;
  webguid?: string;
}

interface TolvaMemberSearchResponse {
  memberContactDetails?: TolvaContactRecord[];
  questions?: { id: number; text: string }[];
  threatAssessment?: { status?: string };
}

/** Both lines answer under the same keys, each with its own fields. */
export type MemberSearchResponse = CommercialMemberSearchResponse & TolvaMemberSearchResponse;

export interface SendCodeResponse {
  contactUid?: string;
  mfaDeviceId?: string;
  mfaUserId?: string;
}

export interface ValidateAnswersResponse {
  token?: string;
  username?: string;
}

export interface ValidateCodeResponse extends ValidateAnswersResponse {
  /** The tries that are left. */
  count?: number;
  pfrememberme?: string;
  pingCookie?: string;
  recoverCredentialsToken?: string;
  /** Commercial only: the text "true" for the right code. */
  valid?: string;
}
