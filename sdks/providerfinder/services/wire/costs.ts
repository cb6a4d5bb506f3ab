import type { CodeName } from './common';
import type { CostInfo, EycCostInfo } from './provider';

export interface ProviderCostInfoResponse {
  costInfo?: CostInfo;
  /** Percent-encoded. */
  serviceNames?: string[];
  vendorDetails?: { name: string };
}

export interface OfficeVisitCostResponse {
  providerList?: { addressKey: string; costInfo?: CostInfo; providerKey: string }[];
  /** Percent-encoded. */
  serviceNames?: string[];
}

/** The inpatient high and low cost, and the typical allowed, high and low cost. */
export interface WireProcedureCosts {
  costIHC?: string;
  costILC?: string;
  costTAC?: string;
  costTHC?: string;
  costTLC?: string;
}

interface WireProcedureContent {
  procedureInclude?: string[];
  procedureServicesList?: CodeName[];
}

export interface ProviderProceduresResponse {
  providerCosts: (WireProcedureContent & {
    costInfo: WireProcedureCosts;
    procedureCode: string;
    procedureDescription?: string;
    procedureName: string;
    providerExperience?: string;
  })[];
}

export interface MedicalProceduresResponse {
  procedureCodes: (CodeName & WireProcedureContent & { billingType: string; description?: string })[];
}

export interface CostEstimationResponse {
  providerEycCostInfo: (EycCostInfo & { providerIdentifier: string })[];
}
