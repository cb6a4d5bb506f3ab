/*
 * Holds the requests and answers for prices: office visits, a single provider, procedures and
 * estimates. Prices take two forms. CostInfo and the estimate come straight from the wire types,
 * while ProcedureCosts is the app's own set of plain numbers, in which NaN stands for a missing
 * price.
 */
import type { ProviderFinder } from '@core/models';

import type { CodeName, CostEstimationResponse, CostInfo } from '../wire';
import type { MemberCriteria, ProcedureCodeCriteria, SearchLocation } from './search';

export interface OfficeVisitCostRequest {
  isFuturePlan: boolean;
  location?: Pick<SearchLocation, 'state'>;
  memberCriteria: MemberCriteria;
  providerList?: {
    addressId?: string;
    pcpIndicator: ProviderFinder.OfficeVisitCostProviderCategory;
    pdtKey?: string;
    providerId: string;
  }[];
  serviceName?: string;
}

export interface OfficeVisitCost {
  /**
   * Both ids are required here, though a request may omit addressId, so a price can be matched to
   * one provider at one address.
   */
  providerList?: { addressId: string; costInfo: CostInfo; providerId: string }[];
  serviceNames: string[];
}

/**
 * Names the provider and address providerKey and addrKey, where the office visit request says
 * providerId and addressId.
 */
export interface ProviderCostRequest {
  addrKey?: string;
  memberCriteria: MemberCriteria;
  pcpIndicator?: ProviderFinder.OfficeVisitCostProviderCategory;
  pdtStrKey?: string;
  procedureCodeCriteria: ProcedureCodeCriteria;
  providerKey: string;
  providerPlanType?: string;
  serviceName?: string;
  stateCode?: string;
}

export interface ProviderCost {
  costInfo?: CostInfo;
  serviceNames: string[];
  vendorDetails?: { name: string };
}

/** A cost that the back end left out or did not write as a number is `NaN`. */
export interface ProcedureCosts {
  inpatientHighCost: number;
  inpatientLowCost: number;
  typicalAllowedCost: number;
  typicalHighCost: number;
  typicalLowCost: number;
}

export interface ProviderProceduresRequest {
  addressId?: string;
  isFuturePlan?: boolean;
  memberCriteria?: MemberCriteria;
  providerId: string;
}

export interface ProcedureContent extends CodeName {
  description?: string;
  procedureIncludes?: string[];
  procedureServices?: CodeName[];
}

export interface ProviderProcedure extends ProcedureContent {
  /**
   * Test these with Number.isNaN: a fallback such as cost ?? 0 lets NaN through, and any sum with
   * it is NaN again.
   */
  costInfo: ProcedureCosts;
  providerExperience?: number;
}

export interface ProviderProcedures {
  procedures: ProviderProcedure[];
}

/**
 * The same content as a provider's procedures, with a required type but no costs.
 */
export interface MedicalProcedures {
  procedureCodes: (ProcedureContent & { type: string })[];
}

export interface CostEstimationRequest {
  addressId?: string;
  isDentalEyc?: boolean;
  oopEligible?: boolean;
  planStateCode?: string;
  professionalSequenceNumber?: string;
  providerCategoryCode?: string;
  providerId: string;
  /**
   * Costs travel back to the back end here. JSON has no NaN and writes a missing cost as null.
   */
  providerProcedureInfo: { code?: string; providerCostInfo: ProcedureCosts };
  providerSituation?: string;
}

export interface CostEstimation {
  /**
   * Takes its type from the wire, so it follows changes there; only the name gains a plural.
   */
  providerEycCostInfos: CostEstimationResponse['providerEycCostInfo'];
}
