import { ClaimType, SubmissionType } from '@models/lib/claims';

import { asEnumOrUndefined } from '@core/utils';

import { type ClaimFilterType, isValidClaimFilterType } from './claim/claimFilterType';
import type { UnsentAnswers } from './questionnaire/useQuestionnaireForm';

const FORM_TYPES = ['medical', 'dental', 'vision', 'prescriptions', 'spending-account', 'supplement-health'] as const;
export type ClaimFormType = (typeof FORM_TYPES)[number];

export type ClaimSection = 'claims' | 'resources';

export interface ClaimsSummaryParams {
  type?: ClaimFilterType;
  /** The claim to open. */
  claimId?: string;
  /** What some links call it. */
  ClaimsID?: string;
  scrollTo?: ClaimSection;
  /** The time of the request, so that each one differs from the last. */
  scrollTrigger?: number;
}

export interface BillingTermsParams {
  /** A `ClaimType`, or one that came after this version. */
  claimTypeCode?: string;
  coinsurance?: number;
  copay?: number;
  lastPricePaid?: number;
  source?: 'claimDetail' | 'financialSummary';
  spendingAccountPaid?: number;
}

export type ClaimsParamList = {
  ClaimsLanding: { type?: ClaimFilterType } | undefined;
  ClaimsSummary: ClaimsSummaryParams | undefined;
  ClaimSubmission: undefined;
  ClaimSubmissionFormTypeSelection: { submissionType?: SubmissionType; subType?: SubmissionType };
  ClaimQuestionnaire: {
    formType?: ClaimFormType;
    submissionType?: SubmissionType;
    subType?: SubmissionType;
    /** Of a claim whose form was left while it was being sent. */
    unsent?: UnsentAnswers;
  };
  ClaimSubmissionConfirmation: undefined;
  ClaimsEobCenter: undefined;
  ClaimsEobPharmacySummary: { eobType?: ClaimType };
  FinancialSummary: undefined;
  BillingTerms: BillingTermsParams;
  ClaimsEobSummary: { eobType?: ClaimType };
};

export type ClaimsScreen = keyof ClaimsParamList;

const readType = (text: string) => (isValidClaimFilterType(text) ? text : undefined);
const readText = (text: string) => text || undefined;
const readFormType = (text: string) => FORM_TYPES.find((type) => type === text);
const readSubmissionType = asEnumOrUndefined(SubmissionType);
// The host lowers the case of a path.
const readClaimType = (text: string) => asEnumOrUndefined(ClaimType)(text.toUpperCase());

function readNumber(text: string): number | undefined {
  const number = text.trim() ? Number(text) : NaN;
  return Number.isFinite(number) ? number : undefined;
}

const write = (value: unknown) => (typeof value === 'string' ? value : '');
const writeNumber = (value: unknown) => (typeof value === 'number' ? String(value) : '');

/** Below the path at which the host shows the micro app. */
export const pathConfig = {
  ClaimsLanding: { path: 'landing', parse: { type: readType }, stringify: { type: write } },
  ClaimsSummary: {
    path: 'summary',
    parse: {
      ClaimsID: readText,
      claimId: readText,
      scrollTo: readText,
      scrollTrigger: readNumber,
      type: readType,
    },
    stringify: { claimId: write, scrollTo: write, scrollTrigger: writeNumber, type: write },
  },
  ClaimSubmission: { path: 'submission-questionnaire' },
  ClaimSubmissionFormTypeSelection: {
    path: 'submission/select-form-type',
    parse: { subType: readSubmissionType, submissionType: readSubmissionType },
    stringify: { subType: write, submissionType: write },
  },
  ClaimQuestionnaire: {
    path: 'submission/questionnaire/:formType',
    parse: { formType: readFormType, subType: readSubmissionType, submissionType: readSubmissionType },
    stringify: { formType: write, subType: write, submissionType: write },
  },
  ClaimSubmissionConfirmation: { path: 'submission/confirmation' },
  ClaimsEobCenter: { path: 'eob-center' },
  ClaimsEobPharmacySummary: { path: 'eob-center/pharmacy-summary', parse: { eobType: readClaimType } },
  FinancialSummary: { path: 'financial-summary' },
  BillingTerms: {
    path: 'billing-terms/:claimTypeCode?',
    parse: { claimTypeCode: (text: string) => text.toUpperCase() },
  },
  ClaimsEobSummary: { path: 'eob-center/summary', parse: { eobType: readClaimType }, stringify: { eobType: write } },
} satisfies Record<ClaimsScreen, object>;
