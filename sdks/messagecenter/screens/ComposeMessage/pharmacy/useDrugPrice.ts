/*
 * Chains two look-ups: the member's plan with its preferred pharmacies, then the price of the
 * chosen drug at them. The first can start while the member is still typing, and the second waits
 * for both its answer and a drug. Errors, loading and retry of the two are merged into one result.
 */
import { getErrorMessage } from '@core/errors';
import { getMbrUid } from '@core/models';
import type { DrugSuggestion } from '@sdks/pharmacy/contract';

import { useMessageCenterContextOnly } from '../../../MessageCenterContext';
import { useLookup } from './useLookup';

/** What a drug costs at the member's preferred pharmacies, which follow from the pharmacy plan. */
export function useDrugPrice(drug: DrugSuggestion | undefined, enabled: boolean) {
  const { logger, pharmacyService, state } = useMessageCenterContextOnly();
  const memberUid = getMbrUid(state.memberContext);

  // Logs and throws again, so that `useLookup` still receives the error as the outcome.
  const logFailure = (text: string) => (error: unknown) => {
    logger.error(text, { message: getErrorMessage(error) });
    throw error;
  };

  const plan = useLookup(enabled ? memberUid : undefined, async (mbrUid) => {
    const { ensureRxPlans } = await pharmacyService
      .pharmacyEligibility({ mbrUid })
      .catch(logFailure('Pharmacy eligibility fetch failed'));
    const planId = ensureRxPlans[0]?.planId;
    const pharmacies = await pharmacyService
      .getPreferredPharmacies(planId)
      .catch(logFailure('Preferred pharmacies fetch failed'));
    return { pharmacies, planId: planId ?? '' };
  });

  const price = useLookup(
    // Without its code a drug has no price to ask for.
    plan.data && drug?.ndcId ? drug : undefined,
    async ({ commonDispensedQuantity, daysSupply, frequency, genericProductIdentifierCode, ndcId, text }) => {
      // No preferred pharmacies means an empty price list, without a request.
      if (!plan.data?.pharmacies.length) return [];
      const request = {
        ...plan.data,
        commonDispensedQuantity,
        daysSupply,
        frequency,
        genericProductIdentifierCode,
        name: text,
      };
      return pharmacyService
        .drugPrice(request, { ndcId, selectedMbrUid: memberUid })
        .catch(logFailure('Drug price fetch failed'));
    },
  );

  // The plan goes first because the price depends on it: retrying a failed plan also leads on to
  // the price once it succeeds. Loading counts only with a drug, which keeps an early plan look-up
  // out of sight.
  return {
    drugPriceResponse: price.data,
    error: plan.error ?? price.error,
    isDrugPriceLoading: drug !== undefined && (plan.isLoading || price.isLoading),
    retry: plan.error ? plan.retry : price.retry,
  };
}
