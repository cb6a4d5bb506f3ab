/*
 * Types the replies behind the benefit summary, pharmacy, exclusions, vendors, vision, search and
 * onboarding. Several differ from the app's types in nesting, in names or in how a flag is
 * written, so they need mapping before use. Others borrow an app type and change only what
 * differs.
 */
import type { Benefits } from '@core/models';

import type { NlpBenefitSummaries, NlpBenefitSummary, OnboardingCoverage } from '../types';

export interface BenefitSummaryResponse {
  benefit: {
    cd: string;
    desc?: string;
    includes?: string[];
    network: { benefitOptionDesc: string; benefitOptionNm: string; costShare: { name: string; value: string }[] }[];
  }[];
  isTestKitPaidByPBM?: boolean;
  isValueBasedProvider?: boolean;
}

export interface WirePharmacyCopay {
  amount: string;
  /**
   * One flat list carries both channels. `PharmacyTier` has a list for each, so a tier's copays
   * have to be divided by this field.
   */
  channel: 'MAIL' | 'RETAIL';
  drugType: string;
  supply: string;
}

export interface PharmacySummaryResponse {
  tiers: { copays: WirePharmacyCopay[]; tierDesc: string }[];
}

export interface FormularyResponse {
  formularyID: string;
  formularyURL: string;
}

export interface ExcludedBenefitsResponse {
  excludedBenefits: { name: { desc: string; value: string } }[];
}

export interface CarveOutResponse {
  carveoutResponse: {
    buttonText: string;
    desc1?: string;
    desc2?: string;
    header: string;
    linkType: Benefits.CarveoutType | 'SSO';
    /**
     * May be `null` as well as absent, while `CarveOutVendor` allows only absent. Under strict
     * null checks `?? undefined` bridges the two.
     */
    redirectUrl?: string | null;
    ssoInfo?: { groupId?: string; ssoVendor?: string };
    vendor: string;
  };
}

export interface VisionBenefitResponse {
  benefitList: {
    desc: string;
    id: string;
    serviceList: {
      desc: string;
      id: string;
      services: { desc: string; id: string; inNetwork?: string; outNetwork?: string }[];
    }[];
  }[];
}

export interface VisionLimitsResponse {
  planNotes?: string;
  serviceLimit: {
    benefitDesc: string;
    benefitId: string;
    services: {
      /**
       * A string here but a boolean in `VisionServiceLimits`. It has to be compared, not cast:
       * `Boolean('false')` is `true`.
       */
      eligible?: string;
      eligibleAsOfDate?: string;
      frequency: string;
      serviceDesc: string;
      serviceId: string;
    }[];
    showEligible?: boolean;
  }[];
}

/**
 * `benefitsSummaries` is omitted and declared again because its items come without `sortOrder`,
 * which the app's type has. The other fields are inherited unchanged.
 */
export interface NlpSummaryResponse extends Omit<NlpBenefitSummaries, 'benefitsSummaries'> {
  benefitsSummaries: Omit<NlpBenefitSummary, 'sortOrder'>[];
}

export interface AnnualNoticeResponse {
  document: { URI: string; docDesc: string; documentTypeCd: string; planType: string }[];
}

export interface OnboardingSummaryResponse {
  costShares: OnboardingCoverage[];
  /**
   * A list of names where `OnboardingBenefitSummary` has two booleans. The list is optional, so a
   * missing one needs a default before `includes`.
   */
  programs?: ('ESSENTIAL_EXTRAS' | 'RX_HOME_DELIVERY')[];
  services: { costShares: OnboardingCoverage[]; serviceNm: string }[];
}

export interface WelcomeVideoResponse {
  /** A JSON document in base64. */
  response: string;
}
