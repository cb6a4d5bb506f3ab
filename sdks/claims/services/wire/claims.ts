/*
 * Describes the back end's replies on claims: the summary list, the details of one claim, the
 * year-to-date totals and the patient's responsibility. Both lines of business share these types,
 * so many fields are optional and a mapper has to cope with either form.
 */
import type { MemberDto } from './account';
import type { EobDocumentDto, ProviderDto } from './eob';

interface CodeDto {
  code: string;
  name?: string;
}

export interface AmountDto {
  allowedAmt?: number;
  coinsuranceAmt?: number;
  copayAmt?: number;
  deductibleAmt?: number;
  mbrResponsibilityAmt?: number;
  notCoveredAmt?: number;
  paidAmt?: number;
  planDiscountAmt?: number;
  totalChargeAmt?: number;
}

/** The commercial line sends the class as a code, the Tolva line as a name that starts with the class. */
export interface ClaimDto {
  amount?: AmountDto;
  billingProvider?: ProviderDto;
  clmClassCd?: Partial<CodeDto>;
  clmId: number | string;
  clmProcessDt?: string;
  clmReceiveDt?: string;
  clmStartDt?: string;
  clmStatusCd?: CodeDto;
  clmTypeCd?: CodeDto;
  /**
   * Text, not a boolean: 'N' is truthy as well, so compare with 'Y'.
   */
  inNetworkInd?: 'Y' | 'N';
  notifications?: { docDt: string; docNm: string; docTitle: string; downloadToken: string }[];
  patient?: MemberDto;
  pharmacyProvider?: ProviderDto;
  sensitiveInd?: 'Y' | 'N';
  servicingProvider?: ProviderDto;
}

export interface ClaimsSummaryResponse {
  claims: ClaimDto[];
}

interface ServiceLineDto {
  amount?: AmountDto;
  procedureCd?: number | string;
  serviceDesc?: string;
  serviceStartDt?: string;
}

/** The Tolva line sends only these, and leaves the claim itself to the summary. */
export interface ClaimLinesDto {
  clmStatusCd?: CodeDto;
  clmTrackingId?: string;
  eobs?: EobDocumentDto[];
  explanationCodes?: { code: string; desc: string }[];
  prescriptions?: {
    daysSupply?: number;
    drugNm?: string;
    quantity?: number;
    refillNbr?: number;
    rxNbr?: number | string;
  }[];
  services?: ServiceLineDto[];
}

/**
 * Merges the line data with a claim in which every field is optional. Even clmId can be missing,
 * in which case the claim has to come from the summary.
 */
export type ClaimDetailsResponse = ClaimLinesDto & Partial<ClaimDto>;

/**
 * These totals arrive as text, the count included, unlike the numbers in AmountDto. Convert them
 * before adding: '12.50' + '3' gives '12.503'.
 */
type YearToDateField =
  | 'ytdClaimCount'
  | 'ytdCoinsuranceAmt'
  | 'ytdCopayAmt'
  | 'ytdDeductibleAmt'
  | 'ytdMbrResponsibilityAmt'
  | 'ytdNotCoveredAmt'
  | 'ytdPaidAmt'
  | 'ytdPlanDiscountAmt'
  | 'ytdPlanSavingsAmt'
  | 'ytdTotalChargeAmt'
  | 'ytdTotalDiscountedAmt';

export interface FinancialSummaryResponse {
  claims: { aggregateAmtYTD: Partial<Record<YearToDateField, string>> };
}

export interface PatientResponsibilityResponse {
  details: { responsibilityCost?: string };
}
