/*
 * Fetches on demand what the patient pays for the drug of a pharmacy claim. Nothing is requested
 * until onViewPricePress runs, which checks the inputs and hands them to loadPrice. The result
 * lands in responsibilityCost, while a failure is logged and reported through apiFailureOccurred.
 */
import { useState } from 'react';

import { useAction } from '@core/hooks';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { ClaimDetailsRecord } from '../../contract';
import type { TruePatientResponsibilityRequest } from '../../services/types';

/** Its claims never offer the price. */
const SPECIALTY_PHARMACY = 'NORVIX SPECIALTY PHCY SER LLC';

export function useTruePatientResponsibility({ claim, pharmacyDetails }: ClaimDetailsRecord) {
  const { claimsService, logger } = useClaimsContextOnly();
  const [responsibilityCost, setResponsibilityCost] = useState<number>();
  const loadPrice = useAction(
    async (request: TruePatientResponsibilityRequest) => {
      setResponsibilityCost((await claimsService.getTruePatientResponsibility(request)).responsibilityCost);
    },
    (error) =>
      logger.error(`Failure occured while fetching true patient responsibility: ${String(error)}`, {
        error,
        remote: true,
      }),
  );

  async function onViewPricePress() {
    // Missing or empty details leave drug undefined, and the press then does nothing. Of several
    // drugs, the first is priced.
    const [drug] = pharmacyDetails ?? [];
    if (!drug) return;
    const { prescriptionNumber: rxNumber, refillNumber } = drug;
    const selectedMbrUid = claim.patient.memberId;
    // An empty string counts as missing too. The refill number is not checked and goes along as it
    // is.
    if (!rxNumber || !selectedMbrUid) {
      logger.error('API to fetch true patient cost not called due to missing mandatory inputs');
      return;
    }

    await loadPrice.run({ refillNumber, rxNumber, selectedMbrUid });
  }

  // A claim without a pharmacy provider has no name to match, so it keeps the link.
  const showPriceLink = claim.pharmacyProvider?.organizationName !== SPECIALTY_PHARMACY;
  return {
    apiFailureOccurred: loadPrice.error !== undefined,
    isLoading: loadPrice.loading,
    onViewPricePress,
    responsibilityCost,
    showPriceLink,
  };
}
