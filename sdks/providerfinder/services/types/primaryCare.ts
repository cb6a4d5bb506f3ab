import type { DateTime } from 'luxon';

import type { Address, ProviderFinder } from '@core/models';

import type { PcpIdInfo, WirePcp, WirePcpContract, WirePcpMember } from '../wire';

export interface PcpDetailsRequest {
  defaultContractUid?: string;
  mbrUid?: string;
}

export interface Pcp extends Omit<WirePcp, 'phone' | 'state'> {
  address?: Address;
  firstName?: string;
  fullName: string;
  id?: string;
  lastName?: string;
  pcpEffectiveDate?: DateTime;
  phone?: { number: string };
  providerName: string;
}

export interface PcpMember extends Omit<WirePcpMember, 'pcp'> {
  ageAsOfPcpEffectiveDate?: number;
  mcid: string;
  pcp?: Pcp;
}

export interface PcpContract extends Omit<WirePcpContract, 'members' | 'planStartDate' | 'plans'> {
  effectiveDate?: DateTime;
  members?: PcpMember[];
  pcpEffectiveDatePastContractEndDate?: boolean;
  planName?: string;
  planStartDate?: DateTime;
  plans: (WirePcpContract['plans'][number] & { name: string; startDate: DateTime })[];
  terminationDate?: DateTime;
}

export interface PrimaryCarePhysicianDetails {
  contracts?: PcpContract[];
}

export interface PcpChangeReasonsRequest {
  categoryCodes: string[];
  defaultContractUid?: string;
  mbrUid?: string;
  networkTypeCodes: string[];
}

/** A change of doctor on one contract, to be checked or made. */
export interface PcpChangeRequest {
  contractStatus?: ProviderFinder.ContractStatus;
  contractUid: string;
  pcpId: string;
  providerName: string;
  reasonCode: string;
  selectedMbrUid: string;
}

export interface ModifyPcpRequest extends PcpChangeRequest {
  fromSeed?: boolean;
}

export interface ModifiedPcp {
  effectiveDate?: DateTime;
}

export interface ProviderPcpInfoRequest extends PcpDetailsRequest {
  addressId?: string;
  providerId: string;
}

export interface ProviderPcpInfo {
  allowedAgeRange?: { maximum: number; minimum: number };
  contractUid: string;
  pcpInfoList: PcpIdInfo[];
  prefix: string;
}
