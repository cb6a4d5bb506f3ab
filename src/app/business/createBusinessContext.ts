import { Business } from '@core/models';

import type { AppStateRef } from '../state/appState';
import type { BusinessContext } from './BusinessContext';
import { CommercialBusinessContext, type PersonalizationChannel } from './CommercialBusinessContext';
import { TolvaBusinessContext } from './TolvaBusinessContext';

/** Only who is signed in has it, so a browser doesn't load it with the login screen. */
async function loadPersonalization(businessContext: BusinessContext): Promise<PersonalizationChannel> {
  const { getPersonalizationService } = await import('../features/dashboard/getPersonalizationService');
  return getPersonalizationService(businessContext);
}

export function createBusinessContext(state: AppStateRef): BusinessContext {
  return state.current.business === Business.TOLVA
    ? new TolvaBusinessContext(state)
    : new CommercialBusinessContext(state, loadPersonalization);
}
