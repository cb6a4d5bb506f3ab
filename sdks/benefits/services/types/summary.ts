/*
 * Types what is known about one coverage: its cost shares, pharmacy tiers, formulary, exclusions,
 * outside vendors and supplemental benefits. `CoverageBenefits` joins four of these parts, and
 * each can fail without taking the others with it.
 */
import type { Benefits } from '@core/models';

import type { PlanProgressData } from './planProgress';

export interface SummaryBenefit {
  /** `code` is compared with `Benefits.BenefitCode`. */
  benefitCode: { code: string; name: string };
  costShareIncludes?: string[];
  networks: {
    benefitOption: { code: string; description: string };
    costShare: { name: string; value: string }[];
  }[];
}

export interface BenefitSummary {
  benefits: SummaryBenefit[];
  isTestKitPaidByPBM: boolean;
  isValueBasedProvider: boolean;
}

export interface PharmacyCopayGroup {
  copayValues: { copayName: string; value: string }[];
  drugType: string;
}

export interface PharmacyTier {
  description: string;
  /**
   * Mail and retail copays are held in separate lists here, while `WirePharmacyCopay` marks each
   * amount with its `channel`. Within a list the amounts are grouped by drug type.
   */
  mailCopay: PharmacyCopayGroup[];
  retailCopay: PharmacyCopayGroup[];
}

export interface DrugFormulary {
  id: string;
  url: string;
}

export interface ExcludedBenefit {
  data: { description: string; value: string };
}

/** What one coverage's summary shows. A part that failed holds its error, and one that does not apply is absent. */
export interface CoverageBenefits {
  /**
   * Narrow with `instanceof Error` before reading a part. A truthiness check is not enough,
   * because an `Error` is truthy too.
   */
  benefitSummaryData: BenefitSummary | Error;
  excludedData?: ExcludedBenefit[] | Error;
  pharmacyBenefitSummary?: PharmacyTier[] | Error;
  planProgressData: PlanProgressData | Error;
  /**
   * TypeScript does not link these flags to the unions above, so testing one does not narrow its
   * part, and both must be set together.
   */
  isBenefitSummaryApiFailed: boolean;
  isExcludedBenefitsApiFailed: boolean;
  isPharmacySummaryApiFailed: boolean;
  isPlanProgressApiFailed: boolean;
}

export interface CarveOutVendor {
  buttonText: string;
  carveOutSSO: { groupId?: string; ssoVendor?: string };
  description?: string;
  header: string;
  /** Anything but `EXTERNAL` means single sign-on. */
  linkType: Benefits.LinkType | 'SSO';
  redirectUrl?: string;
  subDescription?: string;
  vendor: string;
}

export interface SupplementalCategory {
  benefits?: { name: string; value: string }[];
  categoryName: string;
}

export interface SupplementalBenefitDetails {
  benefitsData: { benefitDetails: SupplementalCategory[]; contractCode: string; planDetails: SupplementalCategory[] }[];
}
