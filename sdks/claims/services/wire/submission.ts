/*
 * Describes the replies to a submission, the patients for supplemental claims and the list of
 * submitted claims. OUT_OF_SERVICE_DATE is the one export that exists at run time.
 */
import type { Claims, GenderCode } from '@core/models';

/** A refusal comes with a success status too. */
export interface SubmissionResponse {
  errorCode?: string;
  /**
   * Look at this and errorCode before relying on submissionId, which is optional.
   */
  status?: Claims.SubmitClaimAPIStatus | 'FAILURE';
  submissionId?: string;
}

export const OUT_OF_SERVICE_DATE = 'OUT_OF_SERVICE_DATE';

export interface GrendalLookUpResponse {
  gdSystemIndicator?: boolean;
}

export interface SupplementalPatientsResponse {
  patients: { dateOfBirth: string; firstName: string; gender?: GenderCode; lastName: string; mbrUid?: string }[];
}

/**
 * Its two dates have different formats, so one parser can't read both.
 */
export interface SubmittedClaimDto {
  claimReport: { claimId?: string; showDeepLink?: boolean; statusDesc?: string }[];
  claimType: Claims.SubmittedClaimType;
  /** ISO date. */
  dateOfService?: string;
  dob?: string;
  docCntrlNo?: string;
  firstNm?: string;
  gdSystemIndicator?: boolean;
  lastNm?: string;
  objId?: string;
  /** Month/day/year, then the time. */
  subDate: string;
  submissionId: string;
  submitterName?: string;
}

export interface SubmittedClaimsResponse {
  memClaimsInfoLst: SubmittedClaimDto[];
}
