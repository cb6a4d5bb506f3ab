import { useEffect } from 'react';

import { CoreFeatures } from '@core/features';
import { AppUrl, CallInterventions } from '@core/models';

import { getInitialUrl } from '../initialUrl';
import { isAtHome, navigationRef } from '../navigation/navigationRef';
import { useTavrinContext } from '../state';
import { getInterventionService } from './services/InterventionService';

/** Shows an unread intervention after login, unless a link or the member has already chosen another screen. */
export function useInterventionsInitialScreen(): void {
  const { businessContext, navigationHandler } = useTavrinContext();
  const isEnabled = businessContext.enabledFeatures.has(CoreFeatures.SERENDIPITOUS_INTERVENTIONS);

  useEffect(() => {
    if (!isEnabled) return undefined;
    let isMounted = true;

    async function check() {
      const { id, status } = await getInterventionService(businessContext).getIntervention();
      if (status !== CallInterventions.InterventionStatus.UNREAD) return;
      const isUndisturbed = navigationRef.isReady() ? isAtHome() : !(await getInitialUrl());
      if (isMounted && isUndisturbed)
        navigationHandler.linkTo({ action: AppUrl.INTERVENTION_LANDING, params: { interventionId: id } });
    }
    // Most members have none, which the back end answers with 404.
    check().catch(() => undefined);

    return () => {
      isMounted = false;
    };
  }, [businessContext, isEnabled, navigationHandler]);
}
