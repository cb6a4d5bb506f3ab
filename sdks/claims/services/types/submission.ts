/*
 * Holds the shapes that a claim passes through on the app's side: the questionnaire that picks the
 * kind of claim, the values the member types, the requests that send files or a finished draft,
 * and the submitted claim as it is listed later. ClaimToSend keeps the removed lines apart from
 * the draft, while SubmitClaimDraftRequest wants them merged back and pairs the result with the
 * back end's copy. Dates are mostly text, in a format that differs by type, so check the field's
 * note before passing one on.
 */
import type { DateTime } from 'luxon';

import type { PickedFile } from '@core/files';
import type { Claims } from '@core/models';

import type { ClaimPerson, MemberDemographics } from './account';
import type { ClaimDraft, DeletedClaimLine, DiagnosisCode } from './draft';

/**
 * Common to options and sub-options. Sub-options are plain answers with no subOptions of their
 * own, so nesting ends after one level.
 */
interface Answer {
  /** An id that is also a question's leads to that question; any other ends the questionnaire. */
  id: string;
  label: string;
  submissionType?: Claims.SubmissionType;
}

export interface QuestionOption extends Answer {
  adobeTag: string;
  description?: string;
  durableMedicalEquipmentLocation?: Claims.DurableMedicalEquipmentLocation;
  subOptions?: Answer[];
}

export interface Question {
  adobeTag: string;
  id: string;
  options: QuestionOption[];
  /** The kind of claim that the question belongs to. The first question has none. */
  submissionType?: Claims.SubmissionType;
  title: string;
}

export interface Questionnaire {
  questions: Question[];
}

export interface ContactInformation {
  alternatePhoneNumber?: string;
  city: string;
  email: string;
  isContactInformationSaved?: boolean;
  primaryPhoneNumber: string;
  state: string;
  streetAddress: string;
  zipCode: string;
}

/**
 * Every field is optional because a new submission starts with an empty object and the steps fill
 * it in.
 */
export interface OnlineClaimFormValues {
  /** As the member edited it. Without it the details on record apply. */
  contactInformation?: ContactInformation;
  /** ISO date. */
  dateOfService?: string;
  injuryIndicator?: boolean;
  memberDetails?: MemberDemographics;
  memberId?: string;
  otherEmployerName?: string;
  otherGroupNumber?: string;
  otherInsuranceCompanyName?: string;
  otherInsuranceIndicator?: boolean;
  otherInsurancePolicyNumber?: string;
  testKitFlow?: boolean;

  // The older wizard
  country?: string;
  flow?: Claims.OnlineClaimsSubmissionFlowType;
  providerName?: string;
  providerTaxId?: string;
}

export interface OnlineClaimPatientFormValues {
  isNewborn?: boolean;
  memberDetails?: ClaimPerson;
}

/**
 * Unlike in the patient form values, memberDetails is required here, so the patient has to be
 * known before files can be sent.
 */
export interface SubmitClaimFilesRequest {
  documentType: Claims.OnlineClaimType;
  durableMedicalEquipmentType?: Claims.DurableMedicalEquipmentLocation;
  files: PickedFile[];
  isNewborn?: boolean;
  memberDetails: ClaimPerson;
}

/**
 * The key originalClaimDraft must be given even when its value is undefined, so a caller can't
 * leave it out unnoticed.
 */
export interface SubmitClaimDraftRequest {
  /** With the removed lines put back. */
  finalClaimDraft: ClaimDraft;
  onlineClaimFormValues: OnlineClaimFormValues;
  /** The back end's copy. */
  originalClaimDraft: ClaimDraft | undefined;
}

export interface Submission {
  submissionId: string;
}

export interface DuplicateClaimRequest {
  /** Month/day/year. */
  fromDate: string;
  healthCareID: string;
  submissionId: string;
  taxId: string;
  totalAmount: number;
}

/** The earlier submission. Its dates are month/day/year. */
export type DuplicateClaim = Partial<Record<'claimId' | 'dateOfService' | 'submissionId' | 'submittedDate', string>>;

/** A claim as the member has completed it. */
export interface ClaimToSend {
  claimDraft: ClaimDraft;
  deletedClaimLines?: DeletedClaimLine[];
  onlineClaimFormValues: OnlineClaimFormValues;
}

/**
 * The details stay optional even for a duplicate, so decide by isDuplicateClaim and not by whether
 * a claimId is there.
 */
export type DuplicateClaimResult = DuplicateClaim & { isDuplicateClaim: boolean };

export interface DiagnosisCodesRequest {
  diagnosisCodes: string[];
  serviceDate?: string;
}

export interface DiagnosisCodesResult {
  validDiagnosisCodes: DiagnosisCode[];
}

export interface ProcedureCodeRequest {
  procedureCode: string;
  serviceDate?: string;
}

/**
 * An entry can be marked isExpired although it is in the valid list, so finding a code here does
 * not show that it is current.
 */
export interface ProcedureCodesResult {
  validProcedureCodes: { isExpired?: boolean; procedureCode: string }[];
}

export interface EmailClaimRequirementsRequest {
  emailAddresses: string[];
  emailMessageType: Claims.MessageType;
}

export interface ClaimReportEntry {
  claimId?: string;
  showDeepLink?: boolean;
  /** HTML. */
  statusDescription?: string;
}

export interface SubmissionAttachment {
  controlNumber: string;
  id: string;
}

/**
 * Only submitDate can be compared as a date. The month/day/year text of dateOfService sorts
 * wrongly: 01/05 of a later year comes before 12/05 of an earlier one.
 */
export interface OnlineSubmittedClaim {
  attachment?: SubmissionAttachment;
  claimReport: ClaimReportEntry[];
  claimType: Claims.SubmittedClaimType;
  /** Month/day/year. */
  dateOfService?: string;
  grendalIndicator?: boolean;
  person: { dateOfBirth?: string; firstName?: string; lastName?: string };
  showClaimReport: boolean;
  submissionId: string;
  submitDate: DateTime;
  submitterName?: string;
}
