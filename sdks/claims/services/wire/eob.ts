/*
 * Describes the back end's EOBs: a summary list with its claims, the documents attached to one
 * claim, and the downloaded content. Dates arrive as text here.
 */
import type { Claims } from '@core/models';

import type { MemberDto } from './account';

export interface ProviderDto {
  organizationNm?: string;
  professionalNm?: string;
}

export interface EobDocumentDto {
  accessbltyInd?: Claims.EobMonthlyAccessibility;
  clmProcessDt?: string;
  eobLevelType?: Claims.LevelType;
  eobTypeCd?: Claims.EobType;
  eobUid?: string;
  serviceEndDt?: string;
}

export interface EobClaimDto {
  amount?: { mbrResponsibilityAmt?: number };
  billingProvider?: ProviderDto;
  /**
   * Plain text here, whereas ClaimDto has an object with code and name under the same field name.
   */
  clmClassCd?: string;
  clmId?: number | string;
  clmUid?: string;
  /**
   * The intersection makes the birth date required, though MemberDto leaves it optional.
   */
  patient: MemberDto & { dob: string };
  servicingProvider?: ProviderDto;
}

export interface EobDto {
  accessbltyInd?: Claims.EobMonthlyAccessibility;
  claimProcessDate?: string | number;
  claims: EobClaimDto[];
  eobDate: string;
  eobLevelType?: Claims.LevelType;
  eobType?: Claims.EobType;
  eobUid: string;
  patientName?: string;
  serviceEndDate: string;
  serviceStartDate: string;
}

export interface EobSummaryResponse {
  eobs: EobDto[];
}

export interface DocumentResponse {
  /** Base64 text. */
  content?: string;
}
