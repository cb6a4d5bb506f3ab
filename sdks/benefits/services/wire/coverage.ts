/*
 * Types the replies on contracts, coverages, members and their primary care providers. Two base
 * interfaces hold the fields that the short eligibility reply and the full coverage period reply
 * have in common, so a change to a base reaches both. Contracts contain coverages, and coverages
 * contain members.
 */
import type { Benefits, Brand, MemberUnit, SourceSystem } from '@core/models';

/**
 * Extended by contracts and by coverages, so each level has a status of its own. Both steps are
 * optional and need `statusCd?.code`.
 */
interface Status {
  statusCd?: { code?: string };
}

interface WireContractBase {
  contractId: string;
  contractUid: string;
  defaultPlanNm: string;
  groupId: string;
  groupNm?: string;
  hcid: string;
  mbu?: MemberUnit;
  planIndicators?: Benefits.PlanIndicator[];
  sourceSystemId: SourceSystem;
}

interface WireCoverageBase extends Status {
  coverageKey: string;
  effectiveDt: string;
  /** Absent while no end is set. */
  terminationDt?: string;
}

export interface EligibilityResponse {
  eligibility: (WireContractBase & {
    coverage: (WireCoverageBase & {
      /**
       * Coverage type codes sit in a list under `product` here, but one to each `coverageType`
       * entry in `WireCoverage`. Code that reads one shape cannot read the other.
       */
      product?: { coverageTypeCd: { code: Benefits.CoverageTypeCode }[]; subgroupId?: string }[];
    })[];
    fundingType?: string;
  })[];
}

export interface WireCoverageType {
  altCoverageKey?: string;
  coverageTypeCd: { code: Benefits.CoverageTypeCode };
  isEmbeddedDental?: boolean;
  isEmbeddedPharmacy?: boolean;
  isEmbeddedVision?: boolean;
  vendor?: { carveInd?: Benefits.CarveOutIndicatorType; vendorNm?: string; vendorType?: string }[];
  visibilityRuleMap?: Benefits.VisibilityRules[];
}

export interface WireCoverageMember {
  dependentHcid?: string;
  dob: string;
  firstNm: string;
  isOutOfArea?: boolean;
  lastNm: string;
  mbrUid: string;
  subscriberId: string;
}

export interface WireCoverage extends WireCoverageBase {
  coverageType: WireCoverageType[];
  ddsDental?: { groupNbr?: string };
  enrollmentTypeCd?: { code: string };
  isNsss?: boolean;
  isOstrelHealth?: boolean;
  member: WireCoverageMember[];
  planNm: string;
  productId: string;
  serviceTypeCodeData?: { benefitDetailsCode?: string; planProgressCode?: string };
}

export interface WireContract extends WireContractBase, Status {
  brandCd?: { code: Brand };
  coverage: WireCoverage[];
  effectiveDt: string;
}

export interface CoveragePeriodResponse {
  eligibility: WireContract[];
}

export interface PcpResponse {
  eligibility: {
    member: {
      /**
       * The id that this reply shares with `WireCoverageMember`. `pcp` is optional, so a member
       * may be listed without a provider.
       */
      mbrUid: string;
      pcp?: {
        address?: { addressLineOne: string; city: string; stateCd?: { code: string }; zipCd: string }[];
        pcpFirstNm?: string;
        pcpId: string;
        pcpLastNm?: string;
        telephone?: { phoneNbr: string }[];
      };
    }[];
  }[];
}
