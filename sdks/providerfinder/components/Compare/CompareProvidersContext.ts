import { createContext } from 'react';

import type { ProviderPlans } from '../../services/types';
import type { AffiliationGroup } from '../../utils/affiliationGroups';

interface CompareProvidersContextValue {
  onAffiliationsLoad: (loaded: { groupedAffiliations: AffiliationGroup[]; providerId: string }) => void;
  onPlansLoad: (loaded: { providerId: string; providerPlans: ProviderPlans['insurancePlanCategories'] }) => void;
}

/** Tells the comparison what its cells have loaded. Elsewhere there is none, and nobody is told. */
export const CompareProvidersContext = createContext<CompareProvidersContextValue | undefined>(undefined);
