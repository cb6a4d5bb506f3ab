/*
 * Builds a provider rules request from the selected plan and the current place, with the caller
 * giving only the codes to ask about. Without a plan the request still goes out, with the plan's
 * fields undefined.
 */
import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import { getSelectedPlan } from '../state';

interface RulesFor {
  providerTypeCodes?: string[];
  specialities?: string[];
  taxonomies?: string[];
}

/** Asks what the selected plan has arranged for some specialties. */
export function useGetProviderRules() {
  const { providerFinderService, state } = useProviderFinderContextOnly();
  const plan = getSelectedPlan(state);
  // Only the first coverage counts, with its first type and prefix; a second coverage has no part
  // in the request.
  const coverage = plan?.coverages[0];

  return {
    getProviderRules: ({ providerTypeCodes, specialities, taxonomies }: RulesFor) =>
      providerFinderService.getProviderRules({
        brand: plan?.brand,
        contractUid: plan?.contractUid,
        isEyc: false,
        mbrUid: state.selectedMemberUid,
        planCategory: coverage?.coverageTypes[0],
        prefix: coverage?.prefixes[0],
        productType: coverage?.productType,
        providerTypeCodes,
        searchState: state.selectedLocation?.state,
        speciality: specialities,
        state: plan?.underwritingState,
        taxonomy: taxonomies,
        useTaxonomy: true,
      }),
  };
}
