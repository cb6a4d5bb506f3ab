import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl, CallInterventions } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { whenUncovered } from '@platform/windows';

import { ONE_TAVRIN_ANALYTICS } from '../../analytics/tags';
import { useTavrinContext } from '../../state';
import type { InterventionParamList, Screen } from '../interventionNavConfig';
import type { Intervention } from '../services/endpoints';
import { getInterventionService } from '../services/InterventionService';
import { analyticsOf } from './analyticsOf';

const { ACTIONS, STATES } = ONE_TAVRIN_ANALYTICS;
const { READ, UNREAD } = CallInterventions.InterventionStatus;

export interface InterventionContentProps {
  onInterventionLoad: (intervention: Intervention) => void;
}

export function useInterventionContent({ onInterventionLoad }: InterventionContentProps) {
  const { businessContext, content, navigationHandler } = useTavrinContext();
  const { getIcon, logger, metrics } = businessContext;
  const service = getInterventionService(businessContext);
  const { params } = useRoute<RouteProp<InterventionParamList, Screen.INTERVENTION_LANDING>>();
  const [readIntervention] = useAsyncResource(service.getIntervention, params?.interventionId);
  const interventionDetails = readIntervention();

  useAnalyticsOnFocus({ tag: STATES.INTERVENTION, data: analyticsOf(interventionDetails) });
  useEffect(() => {
    onInterventionLoad(interventionDetails);
    if (interventionDetails.status !== UNREAD) return undefined;
    // The questions after login may still lie above it. If this fails, the member sees the message once more.
    return whenUncovered(() => {
      service
        .updateIntervention({ id: interventionDetails.id, status: READ })
        .catch((error: unknown) => logger.warn('failed to mark an intervention as read', { error }));
    });
  }, [interventionDetails, logger, onInterventionLoad, service]);

  const destination = AppUrl.MESSAGE_CENTER_SUMMARY;
  return {
    businessContext,
    content,
    getIconNode: getIcon,
    interventionDetails,
    onMessageCenterLinkPress() {
      metrics.trackAction(ACTIONS.INTERVENTION_MESSAGE_CENTER_LINK, analyticsOf(interventionDetails, destination));
      navigationHandler.linkTo({ action: destination });
    },
    showMessageCenterLink:
      Boolean(interventionDetails.showMessageCenterLink) && navigationHandler.canLinkTo(destination),
  };
}
