/*
 * Adapts the answers about eligibility, preferred pharmacies and drug prices, each adapter
 * standing alone and keeping no state.
 */
import { AbstractAdapter } from '@core/service';

import type { PharmacyEligibility, PreferredPharmacy, PricedPharmacy } from '../types';
import type { DrugPriceResponse, PreferredPharmaciesResponse } from '../wire';

export class CommercialPharmacyEligibilityAdapter extends AbstractAdapter {
  /**
   * The default fills in for a missing list, so callers can loop over ensureRxPlans; it does not
   * replace null.
   */
  transformResponse({ ensureRxPlans = [] }: Partial<PharmacyEligibility>): PharmacyEligibility {
    return { ensureRxPlans };
  }
}

export class CommercialGetPreferredPharmaciesAdapter extends AbstractAdapter {
  transformResponse({ pharmacies }: PreferredPharmaciesResponse): PreferredPharmacy[] {
    // pharmacyNumber becomes id, the name by which PreferredPharmacy and PricedPharmacy both
    // identify a pharmacy.
    return pharmacies.map(({ pharmacyName, pharmacyNumber, state }) => ({
      id: pharmacyNumber,
      name: pharmacyName,
      state,
    }));
  }
}

export class CommercialDrugPriceAdapter extends AbstractAdapter {
  transformResponse({ pharmacies }: DrugPriceResponse): PricedPharmacy[] {
    // The wire type already uses PricedPharmacy, so the list is passed on in the order received.
    return pharmacies;
  }
}
