import type { DateTime } from 'luxon';

import type { Claims } from '@core/models';

import type { ClaimEobDocument } from './eob';

/**
 * The amounts of a claim, in dollars. The charge less the discount is the allowed amount, which the plan and the
 * member share; the member's part is the deductible, copay, coinsurance and what is not covered.
 */
export type FinancialSummaryKey =
  | 'totalChargeAmount'
  | 'planDiscountAmount'
  | 'allowedAmount'
  | 'paidAmount'
  | 'deductibleAmount'
  | 'copayAmount'
  | 'coinsuranceAmount'
  | 'notCoveredAmount'
  | 'memberResponsibilityAmount';

export type FinancialSummary = Partial<Record<FinancialSummaryKey, number>>;

/** On the commercial line either name may hold `SENSITIVE_PROVIDER_NAME`. */
export interface ClaimProvider {
  organizationName?: string;
  professionalName?: string;
}

interface ClaimPatient {
  dateOfBirth?: DateTime;
  firstName?: string;
  lastName?: string;
  memberId?: string;
}

/** A letter about a claim, kept by the documents service. */
export interface NotificationDocument {
  claimId: string;
  /** ISO date. */
  date: string;
  downloadToken: string;
  fileName: string;
  title: string;
}

/** Its text dates are ISO dates. */
export interface Claim {
  billingProvider?: ClaimProvider;
  claimId: string;
  /** The name is in English whatever the language. */
  class: { code: Claims.ClaimTypeCode; name: string };
  financialSummary?: FinancialSummary;
  inNetwork?: boolean;
  /** Care that only the patient may see. */
  isSensitive?: boolean;
  notificationDocuments?: NotificationDocument[];
  patient: ClaimPatient;
  pharmacyProvider?: ClaimProvider;
  processDate?: string;
  receiveDate?: string;
  serviceProvider?: ClaimProvider;
  /** Empty where it is not known. */
  startDate: string;
  /** `code` may be one that the app does not know. */
  status: { code: string; name?: string };
  type?: { code: string };
}

export type ClaimsByType = Record<Claims.ClaimListName, Claim[]>;

export interface ServiceLine {
  financialSummary?: FinancialSummary;
  procedureCode?: string;
  /** ISO date. */
  serviceDate?: string;
  serviceDescription?: string;
}

interface PharmacyDetail {
  daysSupply?: number;
  drugName?: string;
  prescriptionNumber?: string;
  quantity?: number;
  refillNumber?: number;
}

export interface ExplanationCode {
  code: string;
  description: string;
}

export interface ClaimDetailsRecord {
  claim: Claim;
  claimTrackingId?: string;
  /** Absent while the claim is pending. */
  eobs?: ClaimEobDocument[];
  /** Why the claim was denied. */
  explanationCodes: ExplanationCode[];
  pharmacyDetails?: PharmacyDetail[];
  servicesRendered: ServiceLine[];
}

export interface TruePatientResponsibilityRequest {
  refillNumber: number | string | undefined;
  rxNumber: string;
  selectedMbrUid: string;
}

export interface PatientResponsibilityCost {
  responsibilityCost: number;
}

/** The totals of the year to date. */
export type ClaimsFinancialSummary = Omit<FinancialSummary, 'allowedAmount'> &
  Partial<Record<'claimCount' | 'planSavingsAmount' | 'totalDiscountedAmount', number>>;
