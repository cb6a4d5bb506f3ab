/*
 * Describes the answers of the operations on a member's PCP: the current choice, the reasons for a
 * change, the change itself and its validation. Current PCPs nest as contract, member, then `pcp`,
 * while other answers refer back to a contract by `contractUid`. These types are erased at compile
 * time, so nothing here checks a response at run time.
 */
import type { ProviderFinder, SourceSystem } from '@core/models';

import type { PcpIdInfo } from './provider';

export interface WirePcp {
  addressOne?: string;
  city?: string;
  mbrPcpEffectiveDt?: string;
  pcpFirstName?: string;
  pcpId?: string;
  pcpLastName?: string;
  phone?: string;
  providerName?: string;
  state?: { code: string };
  zip?: string;
}

export interface WirePcpMember {
  ageAsOnPcpEffDt?: number;
  firstName: string;
  genderCode?: string;
  lastName: string;
  mbrUid: string;
  pcp?: WirePcp;
  relationshipCode?: string;
}

export interface WirePcpContract {
  contractStatus?: ProviderFinder.ContractStatus;
  contractUid: string;
  defaultContract?: boolean;
  effectiveDt?: string;
  members?: WirePcpMember[];
  pcpIndicator?: ProviderFinder.PCPIndicator;
  pcpMbrEffDtPastContractEndDt?: boolean;
  planNm?: string;
  planStartDate?: string;
  /**
   * Required, unlike the `planNm` and `planStartDate` above, though the type still permits an
   * empty list.
   */
  plans: { coverageStatus?: string; planNm: string; planStartDate: string }[];
  sourceSystem?: SourceSystem;
  surrogatePrefix?: string;
  terminationDt?: string;
}

export interface PcpDetailsResponse {
  contracts?: WirePcpContract[];
}

export interface PcpChangeReason {
  code: string;
  label: string;
  value: string;
}

export interface PcpChangeReasons {
  contracts?: { contractStatus: ProviderFinder.ContractStatus; contractUid: string; reasons: PcpChangeReason[] }[];
}

export interface ModifyPcpResponse {
  /** As "04/01/2025". */
  pcpEffectiveDt?: string;
}

export interface ValidatePcpResponse {
  results: { errorCode?: string }[];
}

export interface ProviderPcpInfoResponse {
  pcpInfos: {
    /**
     * May be absent as a whole, but when present it has both bounds.
     */
    allowedAgeRange?: { highAgeRangeValue: number; lowAgeRangeValue: number };
    contractUid: string;
    pcpInfoList: PcpIdInfo[];
    prefix: string;
  }[];
}
