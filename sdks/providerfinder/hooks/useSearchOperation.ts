/*
 * Picks the service method that runs a search by looking its scenario up in a fixed table, with
 * the specialty search for callers that name none.
 */
import { ProviderFinder } from '@core/models';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';

const { SearchScenario } = ProviderFinder;

/**
 * The values must be names of service methods; `as const` keeps them literal, so the lookup stays
 * typed.
 */
const operations = {
  [SearchScenario.CPT_MEDICAL]: 'searchCptMedical',
  [SearchScenario.PROCEDURE_V1]: 'searchProcedureV1',
  [SearchScenario.SPECIALTY]: 'searchSpecialtyV2',
  [SearchScenario.SPECIALTY_RX_V2]: 'searchSpecialtyRx',
  [SearchScenario.TCC_DENTAL]: 'searchTccDental',
  [SearchScenario.TCC_MEDICAL]: 'searchTccMedical',
} as const;

/** The search of a scenario. */
export function useSearchOperation(scenario: ProviderFinder.SearchScenario = SearchScenario.SPECIALTY) {
  return useProviderFinderContextOnly().providerFinderService[operations[scenario]];
}
