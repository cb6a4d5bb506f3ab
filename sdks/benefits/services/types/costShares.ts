import type { Benefits } from '@core/models';

/** An empty text is an open end. */
export interface RangeBounds {
  rangeMaximum: string | number;
  rangeMinimum: string | number;
}

/** One cost share of one network. */
export interface CostShareLine extends RangeBounds {
  baseValue: string;
  coverageLevel: string;
  displayValue: string;
  isSurnelDentalOutOfNetworkCovered?: boolean;
  label: string;
  networkDescription: string;
  networkId: string;
  periodDescription: string;
  prefix: string;
  sortValue: number;
  suffix: string;
  type: string;
  value: string;
  valueNumeric: string;
}

export interface NetworkEntry {
  costShares: CostShareLine[];
  description: string;
  fullyCovered: boolean;
  individualDeductible: boolean;
  networkId: string;
  networkType: Benefits.NetworkType | '';
  serviceDeductible: boolean;
}

/** The visits for which one set of cost shares holds. */
export interface ServiceRange extends RangeBounds {
  networkListData: NetworkEntry[];
  networkView: Map<string, NetworkEntry>;
  rangeDescription: string;
}

export interface FormattedSituation {
  description: string;
  serviceRanges: ServiceRange[];
}

/** A headline benefit of the plan at a glance. */
export interface PlanBenefitDetail {
  /** Compared with `Benefits.CostShareType`. */
  description: string;
  name: string;
  situations: FormattedSituation[];
  title: string;
}

export interface CostShareCell {
  /** The range's header, if any, then the network's name. */
  networkType: string[];
  /** A coinsurance's base value follows it in double square brackets. */
  networkValues: { label: string; value?: string }[];
}

export interface CostShareEntry {
  costShareValues: CostShareCell[];
  description: string;
  firstName?: string;
  hasAnyReduction?: boolean;
  lastName?: string;
}

export interface SharedSituation {
  description: string;
  name: string;
}

/** A node of the plan's benefit tree. */
export interface BenefitNode {
  benefit?: BenefitNode[];
  benefitDescription: string;
  benefitId: string;
  benefitName?: string;
  parentId?: string;
  sharesLimit?: boolean;
  situation?: SharedSituation[];
}

export interface ServiceLimitData {
  accumulated?: number | string;
  accumulatedName?: string;
  analyticsText?: string;
  ariaButtonText?: string;
  /** The benefits that draw on this limit. */
  benefit: BenefitNode[];
  endDate?: string;
  limitDescription?: string;
  limitName?: string;
  limitRules?: string[];
  limitType?: string;
  limitTypeDescription?: string;
  limitValue?: number | string;
  maximumAge?: string;
  minimumAge?: string;
  network: { code: string; description: string }[];
  period?: string;
  periodDescription?: string;
  remaining?: number | string;
  source?: string;
  startDate?: string;
  unitDescription?: string;
}

export interface ServiceLimit extends ServiceLimitData {
  accumulatedDisplay?: string;
  ageRangeDisplay: string;
  buttonName: string;
  limitDescriptionDisplay: string;
  limitDisplay?: string;
  networkIds: string;
  networkNamesDisplay: string;
  noRemaining: boolean;
  noRemainingMessage: string;
  /** Starts with a blank, to follow `limitDisplay`. */
  periodDescriptionDisplay: string;
  /** From "0%" to "100.00%". */
  progressPercentage: string;
  remainingDisplay?: string;
  sharedSituations: SharedSituation[];
  showSharedBenefits: boolean;
  showSharedSituations: boolean;
}

export interface BenefitDetail {
  additionalBenefits?: BenefitNode[];
  areCostSharesFiltered: boolean;
  benefitDescription: string;
  benefitTitle: string;
  costShareData: CostShareEntry[];
  hasReducedCost: boolean;
  isSituationsPresent: boolean;
  serviceLimits: ServiceLimit[];
}
