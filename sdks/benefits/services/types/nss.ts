import type { NationsBenefitsBalance } from './essentialExtras';

// Plans held in non-strategic source systems send their benefits in a flat form of their own.

export enum BenefitValueType {
  DAY_VISIT = 'day_visit',
  DOLLAR = 'dollar',
  MESSAGE = 'message',
  MONTH = 'month',
  PERCENTAGE = 'percentage',
  VISIT = 'visit',
  YEAR = 'year',
}

export interface NssNetworkCell {
  title: string;
  type: string;
  value?: string;
}

export interface NssNetworkRow {
  authorizationText?: string;
  description: string;
  /** One cell for each network of the benefit. */
  networks: NssNetworkCell[];
  placeOfService?: string;
  title: string;
}

export interface NssDataDetail {
  authorizationText?: string;
  benefitNotes: string;
  benefitValue?: string;
  compoundName: string;
  description: string;
  networks: NssNetworkCell;
  networkType: string;
  placeOfService?: string;
  valueType?: BenefitValueType;
}

export interface NssBenefitRow {
  /** Paragraphs. */
  additionalDetail: string[];
  benefitData: NssDataDetail[];
  /** A key of `selfConfirmationBenefits`, where the benefit needs confirming. */
  benefitType?: string;
  categories?: { code: string; description: string }[];
  description: string;
  enableNationsBenefitsSSO: boolean;
  nationsBenefitsBalanceData?: NationsBenefitsBalance;
  nssBenefitNetworkDetails: NssNetworkRow[];
  selfConfirmationRequired?: boolean;
}

export interface NssGroupRow {
  benefits: NssBenefitRow[];
  description: string;
}

/** A line of the index: a group, or by keyword one benefit of it. */
export interface NssSectionRow {
  /** What its detail screen shows. */
  benefits: NssBenefitRow[];
  /** The group's name. */
  name: string;
  title: string;
}

export interface NssSection {
  data: NssSectionRow[];
  nssDetails: NssGroupRow[];
  /** A letter. Most sections are empty. */
  title: string;
}

export interface NssBenefit {
  alphaBenefitGroups: NssSection[];
  alphaBenefitKeywords: NssSection[];
  listData: never[];
  nssBenefitDetails?: NssSection[];
  totalRenderItems?: number;
}
