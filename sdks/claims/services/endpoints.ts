import { endpointsOf, http } from '@core/service';

import type { DiagnosisCodesResult, DuplicateClaimResult, ProcedureCodesResult, Questionnaire } from './types';
import type { ElectronicFundTransferResponse, MemberDemographicsResponse } from './wire/account';
import type {
  ClaimDetailsResponse,
  ClaimsSummaryResponse,
  FinancialSummaryResponse,
  PatientResponsibilityResponse,
} from './wire/claims';
import type { ClaimDraftDto } from './wire/draft';
import type { DocumentResponse, EobSummaryResponse } from './wire/eob';
import type {
  BankAccountCheckResponse,
  PaymentMethodsResponse,
  PreferencesBody,
  RoutingNumberResponse,
  UpdatePaymentMethodResponse,
} from './wire/payments';
import type {
  GrendalLookUpResponse,
  SubmissionResponse,
  SubmittedClaimsResponse,
  SupplementalPatientsResponse,
} from './wire/submission';

export const claimsEndpoints = {
  GET_CLAIMS_SUMMARY: http.get<ClaimsSummaryResponse>('/claims/summary'),
  GET_CLAIMS_SUMMARY_FED: http.get<ClaimsSummaryResponse>('/claims/summary-with-notifications'),
  GET_CLAIM_DETAILS: http.get<ClaimDetailsResponse>('/claims/details'),
  GET_CLAIMS_FINANCIAL_SUMMARY: http.get<FinancialSummaryResponse>('/claims/financial-summary'),
  // A read, though its arguments travel in a body.
  GET_TRUE_PATIENT_RESPONSIBILITY: http.post<PatientResponsibilityResponse>('/claims/pharmacy/price-paid', {
    allowedInEmulation: true,
  }),

  GET_EOB_SUMMARY: http.get<EobSummaryResponse>('/claims/eobs'),
  /** Base64 text on the commercial line. */
  GET_CLAIMS_EOB: http.get<string | DocumentResponse>('/claims/eobs/document'),
  EMAIL_PENDING_EOB: http.post('/claims/eobs/email', { isRepeatable: true }),

  GET_CLAIMS_MEMBER_DEMOGRAPHICS: http.get<MemberDemographicsResponse>('/claims/submission/demographics'),
  GET_ELECTRONIC_FUND_TRANSFER: http.get<ElectronicFundTransferResponse>('/claims/submission/fund-transfer'),
  GET_CLAIM_QUESTIONNAIRE: http.get<Questionnaire>('/claims/submission/questionnaire'),
  EMAIL_CLAIM_REQUIREMENTS: http.post('/claims/submission/requirements/email', { isRepeatable: true }),
  /** Makes a draft, which takes the place of the last one: that may be a newer one by the time it is repeated. */
  SUBMIT_CLAIM_FILES: http.post<SubmissionResponse>('/claims/submission/files'),
  GET_CLAIM_DRAFT: http.get<ClaimDraftDto | undefined>('/claims/submission/draft'),
  DELETE_CLAIM_DRAFT: http.delete('/claims/submission/draft', { isRepeatable: true }),
  SUBMIT_CLAIM_DRAFT: http.put<SubmissionResponse>('/claims/submission/draft'),
  VALIDATE_DIAGNOSIS_CODE: http.post<DiagnosisCodesResult>('/claims/submission/diagnosis-codes'),
  VALIDATE_PROCEDURE_CODE: http.post<ProcedureCodesResult>('/claims/submission/procedure-codes'),
  VALIDATE_DUPLICATE_CLAIM: http.post<DuplicateClaimResult>('/claims/submission/duplicates'),
  GRENDAL_LOOK_UP: http.post<GrendalLookUpResponse>('/claims/submission/grendal-lookup'),
  SUBMIT_CLAIM: http.post<SubmissionResponse>('/claims/submission/claims'),
  GET_SUPPLEMENTAL_PATIENTS: http.get<SupplementalPatientsResponse>('/claims/supplemental/patients'),
  SUBMIT_SUPPLEMENTAL_CLAIM: http.post<SubmissionResponse>('/claims/supplemental/claims'),
  SUBMIT_HEALTH_SCREENING: http.post<SubmissionResponse>('/claims/supplemental/health-screenings'),
  ONLINE_SUBMITTED_CLAIMS: http.get<SubmittedClaimsResponse>('/claims/submitted'),
  ONLINE_SUBMITTED_CLAIM_PDF: http.get<DocumentResponse>('/claims/submitted/document'),

  GET_PAYMENT_METHODS: http.get<PaymentMethodsResponse>('/payments/methods'),
  UPDATE_PAYMENT_METHODS: http.post<UpdatePaymentMethodResponse>('/payments/methods'),
  UPDATE_PREFERENCE: http.put<PreferencesBody | undefined>('/payments/members/{mcid}/preference', {
    isRepeatable: true,
  }),
  VALIDATE_ROUTING_NUMBER: http.post<RoutingNumberResponse>('/payments/routing-number/check', {
    keepsNull: ['memberPayException'],
  }),
  VALIDATE_BANK_ACCOUNT: http.post<BankAccountCheckResponse>('/payments/bank-account/check'),
};

export const {
  DELETE_CLAIM_DRAFT,
  EMAIL_CLAIM_REQUIREMENTS,
  EMAIL_PENDING_EOB,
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
  GET_PAYMENT_METHODS,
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
  UPDATE_PAYMENT_METHODS,
  UPDATE_PREFERENCE,
  VALIDATE_BANK_ACCOUNT,
  VALIDATE_DIAGNOSIS_CODE,
  VALIDATE_DUPLICATE_CLAIM,
  VALIDATE_PROCEDURE_CODE,
  VALIDATE_ROUTING_NUMBER,
} = endpointsOf(claimsEndpoints);
