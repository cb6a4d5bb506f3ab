import { createContext, use } from 'react';

import type { Observation } from '../../services/types';

interface LabResultsContextValue {
  /** While one favorite is being changed, no other can be. */
  isChangingFavorite: boolean;
  onAddFavoritePress: (observation: Observation) => void;
  onHistoricalObservationGraphIconPress: (observation: Observation) => void;
  onRemoveFavoritePress: (observation: Observation) => void;
}

/** What the icons of a result do. Only the lab results screen offers them. */
export const LabResultsContext = createContext<LabResultsContextValue | undefined>(undefined);

export const useLabResultsContext = () => use(LabResultsContext);
