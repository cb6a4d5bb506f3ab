/*
 * Combines three responses into one list of extra benefits a member can choose from, and sends and
 * checks a new choice. The full catalogue supplies the texts, the contract decides which benefits
 * apply and how many may be chosen, and the member's selections mark those already taken.
 */
import { findList } from '@core/service';

import { ApiResponseType, type EssentialExtraBenefits, type InsertEssentialExtrasRequest } from '../types';
import type {
  AllEssentialExtrasResponse,
  ContractEssentialExtrasResponse,
  InsertEssentialExtrasResponse,
  SelectedEssentialExtrasResponse,
} from '../wire';
import { BenefitsAdapter } from './BenefitsAdapter';

/**
 * The catalogue, contract and selections must all be loaded before the transform runs, since it
 * joins them by benefit type.
 */
interface EssentialExtrasInput {
  allEssentialExtraBenefits: AllEssentialExtrasResponse;
  effectiveDate: string;
  essentialExtraBenefitsContract: ContractEssentialExtrasResponse;
  selectedEssentialExtraBenefits: SelectedEssentialExtrasResponse;
}

export class CommercialEssentialExtraBenefitsAdapter extends BenefitsAdapter {
  transformResponse(input: EssentialExtrasInput): EssentialExtraBenefits {
    const { benefitTypes, maxSelections, programNm } = input.essentialExtraBenefitsContract;
    const selections = findList(input.selectedEssentialExtraBenefits, 'Selections');
    // As a Set, a benefit type that is listed twice counts once against the limit.
    const selected = new Set(selections.map(({ BenefitType }) => BenefitType));
    // Catalogue order is kept, and benefits the contract does not list are dropped. A missing
    // isSsbci means no chronic condition is required.
    const benefits = input.allEssentialExtraBenefits.benefits
      .filter(({ benefitType }) => benefitTypes.includes(benefitType))
      .map(({ benefitType, desc, details = [], isSsbci = false, name, vendorInfo }) => ({
        benefitType,
        description: desc,
        details,
        isSelected: selected.has(benefitType),
        name,
        requiresChronicCondition: isSsbci,
        vendorInfo,
      }));
    // With a limit of 2, one selection leaves canSelect true (1 < 2) and a second makes it false.
    return {
      benefits,
      canSelect: selected.size < maxSelections,
      effectiveDate: input.effectiveDate,
      programName: programNm,
      selectionLimit: maxSelections,
    };
  }
}

export class CommercialInsertEssentialExtrasAdapter extends BenefitsAdapter {
  transformRequest(request: InsertEssentialExtrasRequest) {
    return {
      BenefitType: request.benefitType,
      ChronicConditionConfirmation: request.enableChronicCondition,
      ContractId: request.contractId,
      GroupId: request.groupId,
      StartDate: request.startDate,
    };
  }

  /**
   * Success returns nothing, so a failure shows only as a thrown error. A missing body or result
   * fails the check just like a type other than SUCCESS.
   */
  transformResponse(body: Partial<InsertEssentialExtrasResponse> | undefined): void {
    if (body?.InsertMemberEveryDayEssentialDetailsResult?.Type !== ApiResponseType.SUCCESS)
      throw new Error('Insert API has failed');
  }
}
