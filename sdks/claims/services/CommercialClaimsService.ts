import { onNotFound } from '@core/errors';
import type { PickedFile } from '@core/files';
import { formatDate } from '@core/format';
import { type Address, Claims } from '@core/models';
import { refreshAfter, type ServiceEndpoint, settleAddition, settleWrite } from '@core/service';
import { isDefined } from '@core/utils';

import { ClaimsFeatures } from '../contract';
import { type CommercialAdapters, getDefaultAdapters } from './adapters/commercialAdapters';
import { summaryWindow } from './adapters/dates';
import { documentOf } from './adapters/eobAdapters';
import { toSubmission } from './adapters/submissionAdapters';
import { ClaimsService, type ClaimsServiceContext } from './ClaimsService';
import {
  DELETE_CLAIM_DRAFT,
  EMAIL_CLAIM_REQUIREMENTS,
  GET_CLAIM_DETAILS,
  GET_CLAIM_DRAFT,
  GET_CLAIM_QUESTIONNAIRE,
  GET_CLAIMS_EOB,
  GET_CLAIMS_FINANCIAL_SUMMARY,
  GET_CLAIMS_MEMBER_DEMOGRAPHICS,
  GET_CLAIMS_SUMMARY,
  GET_CLAIMS_SUMMARY_FED,
  GET_ELECTRONIC_FUND_TRANSFER,
  GET_EOB_SUMMARY,
  GET_SUPPLEMENTAL_PATIENTS,
  GET_TRUE_PATIENT_RESPONSIBILITY,
  GRENDAL_LOOK_UP,
  ONLINE_SUBMITTED_CLAIM_PDF,
  ONLINE_SUBMITTED_CLAIMS,
  SUBMIT_CLAIM,
  SUBMIT_CLAIM_DRAFT,
  SUBMIT_CLAIM_FILES,
  SUBMIT_HEALTH_SCREENING,
  SUBMIT_SUPPLEMENTAL_CLAIM,
  VALIDATE_DIAGNOSIS_CODE,
  VALIDATE_DUPLICATE_CLAIM,
  VALIDATE_PROCEDURE_CODE,
} from './endpoints';
import { DefaultSubmitClaimError, MissingDraftError } from './errors';
import type {
  ClaimEobRequest,
  DiagnosisCodesRequest,
  DuplicateClaimRequest,
  EmailClaimRequirementsRequest,
  EobSummaryRequest,
  HealthScreeningRequest,
  OnlineClaimFormValues,
  OnlineSubmittedClaim,
  ProcedureCodeRequest,
  SubmissionAttachment,
  SubmitClaimDraftRequest,
  SubmitClaimFilesRequest,
  SupplementalClaimRequest,
  TruePatientResponsibilityRequest,
} from './types';
import type { SubmissionResponse } from './wire/submission';

export class CommercialClaimsService extends ClaimsService {
  private readonly adapters: CommercialAdapters;

  constructor(context: ClaimsServiceContext, adapters?: Partial<CommercialAdapters>) {
    super(context);
    this.adapters = { ...getDefaultAdapters(context), ...adapters };
  }

  private get hasMonthlyEobs(): boolean {
    return this.context.features.isEnabled(ClaimsFeatures.EOB_MEDICAL_MONTHLY);
  }

  async getClaimsSummary() {
    const { features } = this.context;
    const adapter = this.adapters.claimsSummaryAdapter;
    const hasNotifications =
      features.isEnabled(ClaimsFeatures.GENERAL_NOTIFICATIONS_CLAIMS) ||
      features.isEnabled(ClaimsFeatures.GENERAL_NOTIFICATIONS_DENIED_CLAIMS);
    const { start, end } = summaryWindow();
    const params = { pageSize: '1000', pageNum: '1', serviceStartDt: start, serviceEndDt: end, cdhpcarveout: 'n' };
    try {
      return adapter.transformResponse(
        await this.read(hasNotifications ? GET_CLAIMS_SUMMARY_FED : GET_CLAIMS_SUMMARY, params),
      );
    } catch (error) {
      return adapter.handleClaimsSummaryError(error);
    }
  }

  async getClaimDetails({ claimNumber }: { claimNumber: string }) {
    const params = { clmId: claimNumber, mbrUid: this.mbrUid, eobLevelType: this.hasMonthlyEobs ? 'true' : undefined };
    const body = await this.serviceProvider.callService(GET_CLAIM_DETAILS.setParams(params));
    return this.adapters.claimDetailsAdapter.transformResponse(body);
  }

  async getClaimEob({ accessible, claimId, eobId }: ClaimEobRequest) {
    const accessbltyInd = accessible ? Claims.EobMonthlyAccessibility.ACCESSIBLE : undefined;
    return documentOf(await this.read(GET_CLAIMS_EOB, { documentId: eobId, clmId: claimId, accessbltyInd }));
  }

  override async getEobSummary({ eobType, serviceEndDate, serviceStartDate }: EobSummaryRequest) {
    const eobLevelType = this.hasMonthlyEobs ? Claims.LevelType.BOTH : undefined;
    const body = await this.serviceProvider
      .callService(
        GET_EOB_SUMMARY.setParams({ eobLevelType, eobType: eobType.toLowerCase(), serviceStartDate, serviceEndDate }),
      )
      .catch(onNotFound({ eobs: [] }));
    return this.adapters.eobSummaryAdapter.transformResponse(body);
  }

  override async getClaimsFinancialSummary() {
    return this.adapters.financialSummaryAdapter.transformResponse(await this.read(GET_CLAIMS_FINANCIAL_SUMMARY));
  }

  override async getTruePatientResponsibility(request: TruePatientResponsibilityRequest) {
    const adapter = this.adapters.truePatientResponsibilityAdapter;
    return adapter.transformResponse(
      await this.serviceProvider.callService(GET_TRUE_PATIENT_RESPONSIBILITY, adapter.transformRequest(request)),
    );
  }

  override async getMemberDemographics() {
    return this.adapters.memberDemographicsAdapter.transformResponse(await this.read(GET_CLAIMS_MEMBER_DEMOGRAPHICS));
  }

  override async getElectronicFundTransferDetails() {
    return this.adapters.electronicFundTransferDetailsAdapter.transformResponse(
      await this.read(GET_ELECTRONIC_FUND_TRANSFER),
    );
  }

  override async getClaimSubmissionQuestionnaire() {
    const { questions } = await this.read(GET_CLAIM_QUESTIONNAIRE);
    return { questions: questions.filter(({ options }) => options.length > 0) };
  }

  override async emailClaimRequirements(request: EmailClaimRequirementsRequest) {
    await this.serviceProvider.callService(
      EMAIL_CLAIM_REQUIREMENTS,
      this.adapters.emailClaimRequirementsAdapter.transformRequest(request),
    );
  }

  override async submitClaimFiles(request: SubmitClaimFilesRequest) {
    const body = this.adapters.submitClaimFileAdapter.transformRequest(request);
    const answer = await settleAddition(() => this.send(SUBMIT_CLAIM_FILES, body), {
      idOf: (submissionId) => submissionId,
      list: async () => [(await this.getClaimDraft())?.submissionId].filter(isDefined),
      // Not the request: whoever uploads it once more means another draft.
      sent: [body],
      toAnswer: (submissionId): SubmissionResponse => ({ submissionId }),
    });
    const { submissionId } = toSubmission(answer);
    // The draft that is read from the files is asked for by it.
    if (!submissionId) throw new DefaultSubmitClaimError();
    return { submissionId };
  }

  override async getClaimDraft(submissionId?: string) {
    const request = this.read(GET_CLAIM_DRAFT, { submissionId });
    // Having no draft in progress is ordinary; a draft that was asked for by its id must exist.
    const body = await (submissionId ? request : request.catch(onNotFound(undefined)));
    return body && this.adapters.claimDraftAdapter.transformResponse(body);
  }

  override async deleteClaimDraft(submissionId: string) {
    const params = { mbrUid: this.mbrUid, submissionId };
    const remove = () =>
      this.serviceProvider
        .callService(DELETE_CLAIM_DRAFT.setParams(params))
        // The member may have sent or deleted it on another phone.
        .catch(onNotFound(undefined));
    await refreshAfter(remove, this.getClaimDraft);
  }

  override validateDiagnosisCode(request: DiagnosisCodesRequest) {
    return this.serviceProvider.callService(
      VALIDATE_DIAGNOSIS_CODE,
      this.adapters.validateDiagnosisCodeAdapter.transformRequest(request),
    );
  }

  override validateProcedureCode(request: ProcedureCodeRequest) {
    return this.serviceProvider.callService(
      VALIDATE_PROCEDURE_CODE,
      this.adapters.validateProcedureCodeAdapter.transformRequest(request),
    );
  }

  override async grendalLookUp(address: Address) {
    const adapter = this.adapters.grendalLookUpAdapter;
    return adapter.transformResponse(
      await this.serviceProvider.callService(GRENDAL_LOOK_UP, adapter.transformRequest(address)),
    );
  }

  override validateDuplicateClaim(request: DuplicateClaimRequest) {
    return this.serviceProvider.callService(VALIDATE_DUPLICATE_CLAIM, request);
  }

  override async submitClaimDraft(request: SubmitClaimDraftRequest) {
    const { submissionId } = request.finalClaimDraft;
    const body = request.originalClaimDraft && this.adapters.submitClaimDraftAdapter.transformRequest(request);
    const find = async () => {
      const { claims } = await this.onlineSubmittedClaims();
      const isListed = claims.some((claim) => claim.submissionId === submissionId);
      // A refused claim is listed too, but stays a draft.
      return isListed && (await this.getClaimDraft())?.submissionId !== submissionId && { submissionId };
    };
    const write = async () => {
      if (body) return this.send(SUBMIT_CLAIM_DRAFT, body);
      // The draft is gone: it was sent or deleted before, maybe on another phone.
      const sent = await find();
      if (!sent) throw new MissingDraftError(submissionId);
      return sent;
    };
    return this.submit(() => settleWrite(write, { find, sent: [SUBMIT_CLAIM_DRAFT, submissionId] }));
  }

  override async submitClaim(claim: OnlineClaimFormValues, files: PickedFile[]) {
    const { dateOfService, memberDetails, memberId = '' } = claim;
    const body = this.adapters.submitClaimAdapter.transformRequest(claim, files);
    const patient = memberDetails?.members[memberId];
    return this.submitNew(SUBMIT_CLAIM, body, [claim, files], patient, formatDate(dateOfService));
  }

  override async getSupplementalClaimPatientDetails(supplementalClaimType: Claims.SubmissionType) {
    const body = await this.read(GET_SUPPLEMENTAL_PATIENTS, { supplementalClaimType });
    return this.adapters.supplementalPatientDetailsAdapter.transformResponse(body);
  }

  override async submitSupplementalClaim(request: SupplementalClaimRequest) {
    const body = this.adapters.submitSupplementalClaimAdapter.transformRequest(request);
    return this.submitNew(SUBMIT_SUPPLEMENTAL_CLAIM, body, request, request.memberInfo);
  }

  override async submitSupplementalHealthScreening(request: HealthScreeningRequest) {
    const body = this.adapters.submitSupplementalHealthScreeningAdapter.transformRequest(request);
    return this.submitNew(SUBMIT_HEALTH_SCREENING, body, request, request.memberInfo, request.dateOfTest);
  }

  override async onlineSubmittedClaims() {
    const body = await this.read(ONLINE_SUBMITTED_CLAIMS).catch(onNotFound({ memClaimsInfoLst: [] }));
    return this.adapters.onlineSubmittedClaimsAdapter.transformResponse(body);
  }

  override async onlineSubmittedClaimPdf({ controlNumber, id }: SubmissionAttachment) {
    return documentOf(await this.read(ONLINE_SUBMITTED_CLAIM_PDF, { docCntrlNo: controlNumber, objId: id }));
  }

  private read<TResponse>(endpoint: ServiceEndpoint<TResponse>, params?: Record<string, string | undefined>) {
    return this.serviceProvider.callService(endpoint.setParams({ mbrUid: this.mbrUid, ...params }));
  }

  /** A claim without a draft is known in the list by its patient and day, "MM/DD/YYYY". */
  private submitNew(
    endpoint: ServiceEndpoint<SubmissionResponse>,
    body: object,
    claim: unknown,
    patient?: { firstName?: string },
    day = '',
  ) {
    const look = {
      idOf: ({ submissionId }: OnlineSubmittedClaim) => submissionId,
      list: async () => (await this.onlineSubmittedClaims()).claims,
      sent: [endpoint, claim],
      toAnswer: ({ dateOfService = '', person, submissionId }: OnlineSubmittedClaim) =>
        dateOfService === day &&
        person.firstName?.toLowerCase() === patient?.firstName?.toLowerCase() && { submissionId },
    };
    return this.submit(() => settleAddition(() => this.send(endpoint, body), look));
  }

  private async submit(write: () => Promise<SubmissionResponse>) {
    // The contact details may have been kept with the claim.
    return toSubmission(await refreshAfter(write, this.getClaimDraft, this.getMemberDemographics, 'claims'));
  }

  private async send(endpoint: ServiceEndpoint<SubmissionResponse>, body: object) {
    const answer = await this.serviceProvider.callService(endpoint.setParams({ mbrUid: this.mbrUid }), body);
    const { errorCode, status, submissionId } = answer ?? {};
    // Neither taken nor refused: the claim has to be looked for.
    if (!(errorCode || status || submissionId)) throw new TypeError('The answer says nothing of the submission');
    return answer;
  }
}
