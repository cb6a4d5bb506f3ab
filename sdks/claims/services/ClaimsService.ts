import type { PickedFile } from '@core/files';
import type { Address, Claims } from '@core/models';
import { AbstractService, notImplemented, type ServiceContext, type ServiceState } from '@core/service';

import type { ClaimsFeatures } from '../contract';
import { EMAIL_PENDING_EOB } from './endpoints';
import type {
  ClaimDetailsRecord,
  ClaimDraft,
  ClaimEobRequest,
  ClaimsByType,
  ClaimsFinancialSummary,
  DiagnosisCodesRequest,
  DiagnosisCodesResult,
  DuplicateClaimRequest,
  DuplicateClaimResult,
  ElectronicFundTransferDetails,
  EmailClaimRequirementsRequest,
  EmailPendingEobRequest,
  EobSummaryRecord,
  EobSummaryRequest,
  HealthScreeningRequest,
  MemberDemographics,
  OnlineClaimFormValues,
  OnlineSubmittedClaim,
  PatientResponsibilityCost,
  ProcedureCodeRequest,
  ProcedureCodesResult,
  Questionnaire,
  Submission,
  SubmissionAttachment,
  SubmitClaimDraftRequest,
  SubmitClaimFilesRequest,
  SupplementalClaimRequest,
  SupplementalPatients,
  TruePatientResponsibilityRequest,
} from './types';

export type ClaimsServiceContext = Pick<
  ServiceContext<{ refineClaimsPage: { patientViewOnly: string } }, ClaimsFeatures, ServiceState>,
  'content' | 'features' | 'logger' | 'serviceProvider' | 'state'
>;

const toBeImplemented = () => Promise.reject(new Error('To be implemented'));

/** Every claims operation. Those that are not abstract here exist on the commercial line only. Documents are base64 text. */
export abstract class ClaimsService extends AbstractService<ClaimsServiceContext> {
  override get staleAfter() {
    return {
      claims: [this.getClaimsSummary, this.onlineSubmittedClaims],
      contactDetails: [this.getMemberDemographics, this.getElectronicFundTransferDetails],
    };
  }

  /** The claims of the last two years. */
  abstract getClaimsSummary(): Promise<ClaimsByType>;

  abstract getClaimDetails(request: { claimNumber: string }): Promise<ClaimDetailsRecord>;

  abstract getClaimEob(request: ClaimEobRequest): Promise<string>;

  async emailPendingEob(request: EmailPendingEobRequest): Promise<void> {
    await this.serviceProvider.callService(EMAIL_PENDING_EOB, request);
  }

  getEobSummary(_request: EobSummaryRequest): Promise<EobSummaryRecord> {
    return notImplemented();
  }

  getClaimsFinancialSummary(): Promise<ClaimsFinancialSummary> {
    return toBeImplemented();
  }

  getTruePatientResponsibility(_request: TruePatientResponsibilityRequest): Promise<PatientResponsibilityCost> {
    return toBeImplemented();
  }

  getMemberDemographics(): Promise<MemberDemographics> {
    return toBeImplemented();
  }

  getElectronicFundTransferDetails(): Promise<ElectronicFundTransferDetails> {
    return toBeImplemented();
  }

  getClaimSubmissionQuestionnaire(): Promise<Questionnaire> {
    return toBeImplemented();
  }

  emailClaimRequirements(_request: EmailClaimRequirementsRequest): Promise<void> {
    return toBeImplemented();
  }

  /** Uploads a bill, which the back end then reads into a draft. */
  submitClaimFiles(_request: SubmitClaimFilesRequest): Promise<Submission> {
    return toBeImplemented();
  }

  /** Without an id: the draft that the member has in progress, if any. */
  getClaimDraft(_submissionId?: string): Promise<ClaimDraft | undefined> {
    return toBeImplemented();
  }

  deleteClaimDraft(_submissionId: string): Promise<void> {
    return toBeImplemented();
  }

  validateDiagnosisCode(_request: DiagnosisCodesRequest): Promise<DiagnosisCodesResult> {
    return toBeImplemented();
  }

  validateProcedureCode(_request: ProcedureCodeRequest): Promise<ProcedureCodesResult> {
    return toBeImplemented();
  }

  /** Whether the in-house claims system serves a provider's location. */
  grendalLookUp(_address: Address): Promise<{ isEligible: boolean }> {
    return toBeImplemented();
  }

  validateDuplicateClaim(_request: DuplicateClaimRequest): Promise<DuplicateClaimResult> {
    return toBeImplemented();
  }

  /** Like every submission, rejects with `OutOfServiceDateError` for a date outside the coverage. */
  submitClaimDraft(_request: SubmitClaimDraftRequest): Promise<Partial<Submission>> {
    return toBeImplemented();
  }

  /** The older wizard's submission, which has no draft. */
  submitClaim(_claim: OnlineClaimFormValues, _files: PickedFile[]): Promise<Partial<Submission>> {
    return toBeImplemented();
  }

  getSupplementalClaimPatientDetails(_supplementalClaimType: Claims.SubmissionType): Promise<SupplementalPatients> {
    return toBeImplemented();
  }

  submitSupplementalClaim(_request: SupplementalClaimRequest): Promise<Partial<Submission>> {
    return toBeImplemented();
  }

  submitSupplementalHealthScreening(_request: HealthScreeningRequest): Promise<Partial<Submission>> {
    return toBeImplemented();
  }

  onlineSubmittedClaims(): Promise<{ claims: OnlineSubmittedClaim[] }> {
    return toBeImplemented();
  }

  onlineSubmittedClaimPdf(_attachment: SubmissionAttachment): Promise<string> {
    return toBeImplemented();
  }
}
