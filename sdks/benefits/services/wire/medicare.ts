/*
 * Types the replies on flat-form benefits, retiree benefits and essential extras, with the balance
 * that the first two may carry. Codes and vendor shapes are taken from the app's own types, so a
 * change there also changes what these replies are declared to hold. The imports are type-only and
 * leave nothing at run time.
 */
import type { Benefits } from '@core/models';

import type {
  ApiResponseType,
  BenefitType,
  BenefitValueType,
  EssentialExtraVendor,
  MedicareBenefitType,
  ResponseCode,
  RetireeService,
} from '../types';

export interface WireBalance {
  amountSpent: number;
  benefitsAvailable: number;
  depositAmount: number;
  depositDate: string;
}

export interface WireNssItem {
  /** "Unknown" means none. */
  authorizationRequiredDesc?: string;
  description?: string;
  networkType: string;
  notes?: string;
  placeOfService?: string;
  placeOfServiceDesc?: string;
  /**
   * Read together with `valueType`, since the bare value does not tell dollars from percent or
   * visits. Both are optional, and 0 is a possible value, so test for `undefined` rather than
   * truthiness.
   */
  value?: number | string;
  valueType?: BenefitValueType;
}

export interface WireNssBenefit {
  additionalInfo?: string;
  benefitData: WireNssItem[];
  benefitType?: string;
  category?: { cd: string; desc: string }[];
  description: string;
  enableNationBenefitSSO?: boolean;
  nationsBenefitsBalanceData?: WireBalance;
  selfConfirmationRequired?: boolean;
}

export interface WireNssGroup {
  benefit: WireNssBenefit[];
  benefitGroupType?: Benefits.CoverageTypeCode;
  description: string;
}

export interface NssBenefitResponse {
  benefitDataSourceType?: string;
  plan: { benefitGroup: WireNssGroup[] }[];
}

/**
 * The picked fields keep the names and types they have in `RetireeService`; renaming one there
 * breaks this declaration at compile time. The fields below are those declared for the reply
 * alone.
 */
export interface WireRetireeService extends Pick<
  RetireeService,
  | 'additionalInfo'
  | 'benefitType'
  | 'excludedServices'
  | 'includedServices'
  | 'limitations'
  | 'selfConfirmationRequired'
> {
  enableNationBenefitSSO?: boolean;
  nationsBenefitsBalanceData?: WireBalance;
  serviceNm: string;
  situations?: {
    networks?: {
      code: string;
      costshares: { type: string; value: string }[];
      /**
       * May be text, as may `precertRequired`. Compare explicitly, because the string `'false'` is
       * truthy.
       */
      deductibleApplies?: boolean | string;
      precertRequired?: boolean | string;
      type: string;
    }[];
  }[];
}

export interface RetireeBenefitsResponse {
  serviceCategory: {
    planType: Benefits.CoverageTypeCode;
    services: { categoryNm: string; service: WireRetireeService[] }[];
  }[];
}

export interface AllEssentialExtrasResponse {
  benefits: {
    benefitType: BenefitType;
    desc: string;
    details?: string[];
    isSsbci?: boolean;
    name: string;
    vendorInfo?: EssentialExtraVendor;
  }[];
}

export interface ContractEssentialExtrasResponse {
  benefitTypes: BenefitType[];
  maxSelections: number;
  programNm: MedicareBenefitType;
}

export interface SelectedEssentialExtrasResponse {
  /**
   * Keys are capitalised here, unlike those of the other essential extras replies, and property
   * access is case-sensitive.
   */
  Selections: { BenefitType: BenefitType; StartDate: string }[];
}

export interface InsertEssentialExtrasResponse {
  InsertMemberEveryDayEssentialDetailsResult: { Code: ResponseCode; Type: ApiResponseType };
}
