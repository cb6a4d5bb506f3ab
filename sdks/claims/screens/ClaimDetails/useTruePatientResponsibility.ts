import { useState } from 'react';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { ClaimDetailsRecord } from '../../contract';

/** Its claims never offer the price. */
const SPECIALTY_PHARMACY = 'NORVIX SPECIALTY PHCY SER LLC';

export function useTruePatientResponsibility({ claim, pharmacyDetails }: ClaimDetailsRecord) {
  const { claimsService, logger } = useClaimsContextOnly();
  const [responsibilityCost, setResponsibilityCost] = useState<number>();
  const [isLoading, setLoading] = useState(false);
  const [apiFailureOccurred, setApiFailureOccurred] = useState(false);

  async function onViewPricePress() {
    const [drug] = pharmacyDetails ?? [];
    if (!drug) return;
    const { prescriptionNumber: rxNumber, refillNumber } = drug;
    const selectedMbrUid = claim.patient.memberId;
    if (!rxNumber || !selectedMbrUid) {
      logger.error('API to fetch true patient cost not called due to missing mandatory inputs');
      return;
    }

    setLoading(true);
    setApiFailureOccurred(false);
    try {
      const price = await claimsService.getTruePatientResponsibility({ refillNumber, rxNumber, selectedMbrUid });
      setResponsibilityCost(price.responsibilityCost);
    } catch (error) {
      setApiFailureOccurred(true);
      logger.error(`Failure occured while fetching true patient responsibility: ${String(error)}`, {
        error,
        remote: true,
      });
    } finally {
      setLoading(false);
    }
  }

  const showPriceLink = claim.pharmacyProvider?.organizationName !== SPECIALTY_PHARMACY;
  return { apiFailureOccurred, isLoading, onViewPricePress, responsibilityCost, showPriceLink };
}
