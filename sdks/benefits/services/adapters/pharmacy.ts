/*
 * Turns pharmacy tiers into mail and retail copays grouped by drug type, and renames the fields of
 * the drug formulary.
 */
import { requireList } from '@core/service';

import type { DrugFormulary, PharmacyCopayGroup, PharmacyTier } from '../types';
import type { FormularyResponse, PharmacySummaryResponse, WirePharmacyCopay } from '../wire';
import { BenefitsAdapter } from './BenefitsAdapter';

/**
 * Groups appear in the order their drug type is first seen: copays for A, B, A give group A with
 * two values, then B with one.
 */
function groupByDrugType(copays: WirePharmacyCopay[]): PharmacyCopayGroup[] {
  return [...new Set(copays.map(({ drugType }) => drugType))].map((drugType) => ({
    copayValues: copays
      .filter((copay) => copay.drugType === drugType)
      .map(({ amount, supply }) => ({ copayName: supply, value: amount })),
    drugType,
  }));
}

/**
 * Copays are split by channel before grouping; one whose channel is neither MAIL nor RETAIL
 * appears in neither list.
 */
export class CommercialPharmacyBenefitSummaryAdapter extends BenefitsAdapter {
  transformResponse(body: PharmacySummaryResponse): PharmacyTier[] {
    return requireList(body, 'tiers').map(({ copays, tierDesc }) => ({
      description: tierDesc,
      mailCopay: groupByDrugType(copays.filter(({ channel }) => channel === 'MAIL')),
      retailCopay: groupByDrugType(copays.filter(({ channel }) => channel === 'RETAIL')),
    }));
  }
}

export class CommercialPharmacyDrugFormularyAdapter extends BenefitsAdapter {
  transformResponse({ formularyID, formularyURL }: FormularyResponse): DrugFormulary {
    return { id: formularyID, url: formularyURL };
  }
}
