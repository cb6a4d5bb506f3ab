import type { Benefits } from '@core/models';

export interface OnboardingCoverage {
  benefitType: Benefits.BenefitType;
  coverageLevel: string;
  /** A copayment may be a range: its lowest and its highest amount. */
  coverageValue: string[];
  period?: string;
}

export interface OnboardingBenefitSummary {
  costShareDetails: { deductible?: OnboardingCoverage[]; outOfPocketMaximum?: OnboardingCoverage[] };
  hasEssentialExtras: boolean;
  hasRxHomeDelivery: boolean;
  medicalCostDetails: { coinsurance: OnboardingCoverage[]; copayment: OnboardingCoverage[]; serviceName: string }[];
}
