import type { Benefits } from '@core/models';

export enum BenefitType {
  ASSISTIVE_DEVICES = 'ASSISTIVE_DEVICES',
  FLEX_ACCOUNT = 'FLEX_ACCOUNT',
  FLEX_ACCOUNT_UTILITIES = 'FLEX_ACCOUNT_UTILITIES',
  HEALTHY_GROCERIES = 'HEALTHY_GROCERIES',
  HEALTHY_MEALS = 'HEALTHY_MEALS',
  HEALTH_AND_FITNESS_TRACKER = 'HEALTH_AND_FITNESS_TRACKER',
  IN_HOME_SUPPORT = 'IN_HOME_SUPPORT',
  OVER_THE_COUNTER = 'OVER_THE_COUNTER',
  PERSONAL_HOME_HELPER = 'PERSONAL_HOME_HELPER',
  PEST_CONTROL = 'PEST_CONTROL',
  TRANSPORTATION = 'TRANSPORTATION',
}

export enum MedicareBenefitType {
  ESSENTIAL_EXTRAS = 'Essential Extras',
  EVERYDAY_EXTRAS = 'Everyday Extras',
}

export enum ApiResponseType {
  FAILURE = 'Failure',
  SUCCESS = 'Success',
}

export enum ResponseCode {
  FAILURE_CODE = '6001',
  SUCCESS_CODE = '6002',
}

/** The codes that the self-confirmation operations take, by a benefit's `benefitType`. */
export const selfConfirmationBenefits: Partial<Record<string, string>> = {
  [BenefitType.FLEX_ACCOUNT_UTILITIES]: 'UTIL',
  [BenefitType.HEALTHY_GROCERIES]: 'GROC',
  [BenefitType.HEALTHY_MEALS]: 'MEAL',
  [BenefitType.PEST_CONTROL]: 'PEST',
};

export interface SelfConfirmationDetails {
  message?: string;
  status: Benefits.SelfConfirmationStatus;
  tagLabel?: string;
  title?: string;
}

export interface NationsBenefitsBalance {
  amountSpent?: number;
  availableBenefitsAmount?: number;
  depositAmount?: number;
  /** Month first. */
  depositDate: string;
}

export interface EssentialExtraVendor {
  memberServicesPhone?: string;
  url?: string;
  vendorName: string;
}

export interface EssentialExtraBenefit {
  benefitType: BenefitType;
  description: string;
  details: string[];
  isSelected: boolean;
  name: string;
  /** Only for the chronically ill: the member confirms a condition when choosing it. */
  requiresChronicCondition: boolean;
  vendorInfo?: EssentialExtraVendor;
}

export interface EssentialExtraBenefits {
  /** Empty when the contract has no extras. */
  benefits: EssentialExtraBenefit[];
  canSelect: boolean;
  /** ISO date. */
  effectiveDate: string;
  programName: MedicareBenefitType;
  /** How many the member may choose in a plan year. */
  selectionLimit: number;
}

/** Dates are ISO dates. */
export interface EssentialExtrasRequest {
  contractId: string;
  contractUid: string;
  coverageEffectiveDate: string;
  coverageKey: string;
  groupId: string;
  startDate: string;
}

export interface InsertEssentialExtrasRequest {
  benefitType: BenefitType;
  contractId: string;
  enableChronicCondition: boolean;
  groupId: string;
  startDate: string;
}
