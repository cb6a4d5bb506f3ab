/*
 * Defines the supplemental benefit claim and the health screening claim: their sections, general
 * questions, patients and the requests that send them. The enums and the two status constants
 * exist at run time, the rest is types. Patients are read with a DateTime birth date, but the
 * requests carry it as text.
 */
import type { DateTime } from 'luxon';

import type { PickedFile } from '@core/files';
import type { Claims, GenderCode } from '@core/models';

/**
 * Its values double as the keys of the sections in SupplementalClaimRequest, so changing a string
 * changes what is sent.
 */
export enum SupplementalBenefitClaimFormType {
  ACCIDENT_CLAIM_INFO = 'ACCIDENT_CLAIM_INFO',
  CARE_PROVIDER_INFORMATION = 'CARE_PROVIDER_INFORMATION',
  CLAIMANT_CERTIFICATION_AND_FRAUD_DISCLAIMER = 'CLAIMANT_CERTIFICATION_AND_FRAUD_DISCLAIMER',
  CRITICAL_ILLNESS_CLAIM_INFO = 'CRITICAL_ILLNESS_CLAIM_INFO',
  FACILITY_INFORMATION = 'FACILITY_INFORMATION',
  GENERAL_QUESTIONS = 'GENERAL_QUESTIONS',
  OTHER_HOSPITAL_STAY_CLAIM_INFO = 'OTHER_HOSPITAL_STAY_CLAIM_INFO',
  PREGNANCY_CLAIM_INFO = 'PREGNANCY_CLAIM_INFO',
  SUPPORTING_DOCUMENT = 'SUPPORTING_DOCUMENT',
}

/** The status of a section. */
export const COMPLETE = 'Complete';
export const INCOMPLETE = 'Incomplete';

/** In the order in which the form asks them. */
export enum GeneralQuestionType {
  ADDITIONAL_POLICY_CHECK = 'ADDITIONAL_POLICY_CHECK',
  EMPLOYMENT = 'EMPLOYMENT',
  MARITAL_STATUS = 'MARITAL_STATUS',
  MEDICAID_CHECK = 'MEDICAID_CHECK',
  DISABILITY_CHECK = 'DISABILITY_CHECK',
  FULL_TIME_STUDENT = 'FULL_TIME_STUDENT',
}

export interface SupplementalPatient {
  dateOfBirth: DateTime;
  firstName: string;
  gender?: GenderCode;
  lastName: string;
  memberId?: string;
}

export interface SupplementalPatients {
  patients: SupplementalPatient[];
}

/**
 * The birth date is omitted before it is added again as text; a plain intersection would demand a
 * value that is both DateTime and string.
 */
export type SupplementalMemberInfo = Partial<Omit<SupplementalPatient, 'dateOfBirth'>> & {
  /** ISO date. */
  dateOfBirth?: string;
};

/**
 * Sections may be missing, and their contents are unknown to the compiler, so a wrong shape in one
 * is not caught here.
 */
export interface SupplementalClaimRequest {
  files: PickedFile[];
  memberInfo: SupplementalMemberInfo;
  /** What each section of the form reported, sent as it stands. */
  sections: Partial<Record<SupplementalBenefitClaimFormType, unknown>>;
  selfAttested: boolean;
  submissionType: Claims.SubmissionType;
}

export interface HealthScreeningRequest {
  /** Month/day/year. */
  dateOfTest: string;
  files: PickedFile[];
  memberInfo: SupplementalMemberInfo;
  providerName: string;
  typeOfTest: string;
}
