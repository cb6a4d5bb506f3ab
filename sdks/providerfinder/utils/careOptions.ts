/*
 * Two stateless lookups that shape a search: one gives the criteria for each way of getting care
 * now, the other the kind of provider that a procedure's category calls for.
 */
import { ProviderFinder } from '@core/models';

const {
  GetCareOptionId,
  ProcedureProviderCategoryCode,
  ProviderFlag,
  ProviderTypeCode,
  SearchProviderType,
  SearchSort,
  SpecialtyCategoryCode,
  TaxonomyCodes,
} = ProviderFinder;

/**
 * Each field is optional, and an absent one states no wish at all. Talking to a nurse has an empty
 * object, so a caller must cope with criteria that narrow nothing.
 */
export interface CareOptionCriteria {
  providerFlags?: ProviderFinder.ProviderFlag[];
  providerTypeCodes?: ProviderFinder.ProviderTypeCode[];
  /**
   * Set for the three options that are places to go to, and left out for virtual care.
   */
  sortBy?: ProviderFinder.SearchSort;
  specialtyCategoryList?: ProviderFinder.SpecialtyCategoryCode[];
  taxonomies?: ProviderFinder.TaxonomyCodes[];
}

/** What to search for when a member needs care now. */
export const careOptionsMap: Record<ProviderFinder.GetCareOptionId, CareOptionCriteria> = {
  [GetCareOptionId.EMERGENCY_ROOM]: {
    providerTypeCodes: [ProviderTypeCode.URGENT_CARE, ProviderTypeCode.HOSPITAL],
    sortBy: SearchSort.Distance,
    specialtyCategoryList: [
      SpecialtyCategoryCode.GENERAL_ACUTE_CARE_HOSPITAL,
      SpecialtyCategoryCode.URGENT_CARE_CENTER,
    ],
    taxonomies: [TaxonomyCodes.EMERGENCY_CARE, TaxonomyCodes.GENERAL_ACUTE_CARE_HOSPITAL],
  },
  [GetCareOptionId.RETAIL_HEALTH_CLINIC]: {
    providerTypeCodes: [ProviderTypeCode.URGENT_CARE, ProviderTypeCode.RETAIL_CLINIC],
    sortBy: SearchSort.Distance,
    specialtyCategoryList: [SpecialtyCategoryCode.RETAIL_HEALTH_CLINICS],
  },
  [GetCareOptionId.URGENT_CARE_CENTER]: {
    providerTypeCodes: [ProviderTypeCode.URGENT_CARE],
    sortBy: SearchSort.Distance,
  },
  [GetCareOptionId.VIRTUAL_CARE]: { providerFlags: [ProviderFlag.VIRTUAL_PROVIDER] },
  [GetCareOptionId.TALK_TO_NURSE]: {},
};

/** Whom a search for a procedure of this category returns. */
export function getReturnTypeOfProviderByCategoryCode(categoryCode: string | undefined) {
  // The default takes in undefined and codes that are not listed here as well as the professional
  // category, so a result is always returned.
  switch (categoryCode) {
    case ProcedureProviderCategoryCode.BOTH:
      return SearchProviderType.Both;
    case ProcedureProviderCategoryCode.FACILITY:
      return SearchProviderType.Facility;
    default:
      return SearchProviderType.Professional;
  }
}
