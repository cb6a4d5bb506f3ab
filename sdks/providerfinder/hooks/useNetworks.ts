/*
 * Gathers the networks of the selected plan's coverages, repeats included, or an empty list
 * without a plan.
 */
import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import { getSelectedPlan } from '../state';

export function useNetworks() {
  const plan = getSelectedPlan(useProviderFinderContextOnly().state);
  return {
    getSelectedPlanNetworks: (): string[] => plan?.coverages.flatMap(({ networks }) => networks) ?? [],
  };
}
