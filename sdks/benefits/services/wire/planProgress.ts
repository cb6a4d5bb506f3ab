/**
 * Types the plan progress reply, which has a medical and a dental branch, both optional. Both end
 * in `WireProgressNetwork`, but the medical benefit holds its networks directly, while the dental
 * one reaches them through groups, coverage levels and members.
 */
export interface WireProgressCostShare {
  /**
   * Amounts may be numbers or text, and `limit` and `mbrCd` may be missing, so an entry need not
   * name a member.
   */
  accums?: { accumulated: number | string; limit?: number | string; mbrCd?: string; remaining: number | string }[];
  benefitOptionDesc: string;
  benefitOptionNm: string;
  coverageCd: string;
  coverageLevel: string;
  /** The limit, with or without a currency sign. */
  value?: number | string;
}

export interface WireProgressNetwork {
  costShare?: WireProgressCostShare[];
}

export interface WireProgressMember {
  dob?: string;
  firstNm: string;
  lastNm: string;
  mbrCd: string;
}

interface WireProgressBenefit {
  cd: string;
  network?: WireProgressNetwork[];
}

export interface WireCoveredBenefit {
  /** The limits that its spending counts toward. Without the list, all of them. */
  appliesTo?: string[];
  desc: string;
}

export interface WirePlanStep {
  desc?: string;
  key: string;
  levelCompleted?: boolean;
}

export interface WireDentalBenefit {
  benefitCd: string;
  /**
   * Each step down to the networks is optional, so a reader needs a fallback at every level.
   */
  groups?: {
    appliesTo?: string[];
    coverageLevel?: { members?: { networks?: WireProgressNetwork[] }[] }[];
    includes?: string[];
  }[];
}

export interface PlanProgressResponse {
  ddsPlanProgressReply?: { benefit?: WireDentalBenefit[]; member?: WireProgressMember[] };
  planProgressReply?: {
    benefit?: WireProgressBenefit[];
    contractCd?: string;
    coveredBenefits?: WireCoveredBenefit[];
    member?: WireProgressMember[];
    planAtGlance?: { planInfo?: WirePlanStep[] };
  };
}
