/**
 * Types the replies about a benefit's cost shares, its limits and its place in the hierarchy. A
 * `BenefitDetailResponse` leads from a situation to its networks and on to their cost shares,
 * while limits stand beside the situations and name their networks themselves.
 */
export interface WireCostShare {
  accumUsed?: string;
  baseValue?: number | string;
  coinsuranceMax?: number | string;
  coverageLevel?: string;
  desc?: string;
  isDDSOONFullyCovered?: boolean;
  periodDesc?: string;
  rangeMax?: string;
  rangeMin?: string;
  rangeUnitDesc?: string;
  type?: string;
  unit?: string;
  value?: number | string;
}

export interface WireSituation {
  desc: string;
  networks?: { cd: string; costShares?: WireCostShare[]; desc: string }[];
}

export interface WireBenefitNode {
  /**
   * The type nests without a fixed depth, so a walk has to recurse and treat a missing list as a
   * leaf.
   */
  benefit?: WireBenefitNode[];
  benefitDesc?: string;
  benefitId?: string;
  benefitName?: string;
  parentId?: string;
  sharesLimit?: boolean;
  situation?: { desc: string; name: string }[];
}

export interface WireServiceLimit {
  accumName?: string;
  /**
   * May be a number or text, as may `limitValue` and `remaining`. Convert before arithmetic: `'20'
   * + 5` gives `'205'`, not 25.
   */
  accumulated?: number | string;
  analyticsText?: string;
  ariaButtonText?: string;
  /** The benefits that share the limit. */
  benefit?: WireBenefitNode[];
  endDt?: string;
  limitDesc?: string;
  limitName?: string;
  limitRule?: string[];
  limitType?: string;
  limitTypeDesc?: string;
  /** Two numbers joined by "|" for a limit in months or days. */
  limitValue?: number | string;
  maxAge?: string;
  minAge?: string;
  network?: { cd: string; desc: string }[];
  period?: string;
  periodDesc?: string;
  remaining?: number | string;
  source?: string;
  startDt?: string;
  unitDesc?: string;
}

export interface BenefitDetailResponse {
  benefitHierarchy: WireBenefitNode;
  benefitLimit?: WireServiceLimit[];
  desc?: string;
  id: string;
  situation?: WireSituation[];
}

export interface PlanBenefitDetailsResponse {
  benefitDetails: { desc: string; name: string; situation?: WireSituation[] }[];
}

export interface BenefitIndexResponse {
  benefit: { desc: string; id: string }[];
}
