/*
 * Describes two listings of covered services. The index groups benefits by first letter, and a
 * benefitId from it opens that benefit's details. The retiree listing goes from plan type to
 * category to service, whose situations hold the cost shares of each network.
 */
import type { Benefits } from '@core/models';

import type { NationsBenefitsBalance } from './essentialExtras';

interface IndexedBenefit {
  /** For `getBenefitDetail`. */
  benefitId: string;
  title: string;
}

export interface BenefitIndex {
  /** One for each first letter, in alphabetical order. */
  sections: { data: IndexedBenefit[]; title: string }[];
}

export interface RetireeSituation {
  networks: {
    code: string;
    costShares: { type: string; value: string }[];
    /**
     * This and precertRequired may be text, and the text 'false' would pass a plain truth test.
     */
    deductibleApplies?: boolean | string;
    precertRequired?: boolean | string;
    /** The network's display name. */
    type: string;
  }[];
}

export interface RetireeService {
  additionalInfo?: string[];
  /** A key of `selfConfirmationBenefits`. */
  benefitType?: string;
  enableNationsBenefitsSSO?: boolean;
  excludedServices?: string[];
  includedServices?: string[];
  limitations?: string[];
  nationsBenefitsBalanceData?: NationsBenefitsBalance;
  selfConfirmationRequired?: boolean;
  serviceName: string;
  situations: RetireeSituation[];
}

export interface RetireeBenefitDetails {
  serviceCategory: {
    planType: Benefits.CoverageTypeCode;
    services: { categoryName: string; service: RetireeService[] }[];
  }[];
}
