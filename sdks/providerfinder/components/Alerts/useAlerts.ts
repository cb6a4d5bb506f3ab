import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { ContentAction, ProviderFinder } from '@core/models';

import { type AlertInputs, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { AlertsRequest } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { useInformationDrawer } from '../InformationDrawer/InformationDrawerContext';

const { AlertId, AlertType, SchoolBasedHealthCenters } = ProviderFinder;
const { ACTIONS } = PROVIDER_FINDER_TAGS;

const closeTags: Partial<Record<ProviderFinder.AlertId, string>> = {
  [AlertId.PA_BARIATRIC_ALERT]: ACTIONS.QUARROW_PROCEDURE_CARVE_OUT_ALERT_CLOSE,
  [AlertId.PA_BARIATRIC_REPLACEMENT_ALERT]: ACTIONS.QUARROW_PROCEDURE_CARVE_OUT_ALERT_CLOSE,
  [AlertId.PA_NY_COMMERCIAL_BH_PROVIDERS_SECURE]: ACTIONS.BEHAVIOURAL_HEALTH_ALERT_CLOSE,
  [AlertId.PA_OSTREL_SUPPRESSION]: ACTIONS.OSTREL_MEDICAL_ALERT_CLOSE,
};

/** One kind of link asks for the information drawer; the others lead where they say. */
export function useAlertLinks() {
  const { openDrawer } = useInformationDrawer();
  return function onLinkAction(action: string, _text: string, followLink: () => void) {
    if (action === ContentAction.SCHOOL_BASED_HEALTH_CENTER) {
      openDrawer(SchoolBasedHealthCenters.SCHOOL_BASED_HEALTH_CENTER);
    } else followLink();
  };
}

export function useAlerts(inputs: AlertInputs, page: AlertsRequest['screen']) {
  const { content, metrics, navigation, styles, testId } = useProviderFinderContext('alerts');
  const routeName = useRoute().name;
  const [isVisible, setIsVisible] = useState(true);

  return {
    content,
    isVisible,
    onAlertDismiss(id: ProviderFinder.AlertId) {
      const tag = closeTags[id];
      if (tag) metrics.trackAction(tag);
      setIsVisible(false);
    },
    onLinkAction: useAlertLinks(),
    onMoreAlertsPress: () =>
      navigation.navigate(Screen.MESSAGES_AND_NOTICES, {
        ...inputs,
        name: content.notices,
        // The page lists the alerts that were counted here, wherever it was opened from.
        page,
        screen: routeName,
        tabPriority: AlertType.NOTICES,
      }),
    styles,
    testId,
  };
}
