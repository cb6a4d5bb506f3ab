import { ProviderFinder } from '@core/models';
import { InlineBoundary } from '@ui';

import type { ProviderDetailsParams } from '../../navigation/routes';
import { MedicalProcedureCostEstimate } from './MedicalProcedureCostEstimate';
import { ProviderCostEstimate } from './ProviderCostEstimate';

/** The two kinds of search for a procedure price it by different lists. */
export const ProviderCosts = (params: ProviderDetailsParams) => (
  <InlineBoundary>
    {params.searchScenario === ProviderFinder.SearchScenario.PROCEDURE_V1 ? (
      <MedicalProcedureCostEstimate {...params} />
    ) : (
      <ProviderCostEstimate {...params} />
    )}
  </InlineBoundary>
);
