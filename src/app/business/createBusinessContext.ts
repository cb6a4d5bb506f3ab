import { Business } from '@core/models';

import { getPersonalizationService } from '../features/dashboard/getPersonalizationService';
import type { AppStateRef } from '../state/appState';
import type { BusinessContext } from './BusinessContext';
import { CommercialBusinessContext } from './CommercialBusinessContext';
import { TolvaBusinessContext } from './TolvaBusinessContext';

export function createBusinessContext(state: AppStateRef): BusinessContext {
  return state.current.business === Business.TOLVA
    ? new TolvaBusinessContext(state)
    : new CommercialBusinessContext(state, getPersonalizationService);
}
