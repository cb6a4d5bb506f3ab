import { useRoute } from '@react-navigation/native';

import { argumentsKey } from '@core/cache';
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

export function useAlerts(inputs: AlertInputs, request: AlertsRequest) {
  const { content, metrics, navigation, setState, state, styles, testId } = useProviderFinderContext('alerts');
  const { key, name: routeName } = useRoute();
  // The component goes with each page of a list. What was dismissed stays so as long as the screen is there.
  const notice = argumentsKey([key, request]);

  return {
    content,
    isVisible: !state.dismissedNotices.includes(notice),
    onAlertDismiss(id: ProviderFinder.AlertId) {
      const tag = closeTags[id];
      if (tag) metrics.trackAction(tag);
      setState(({ dismissedNotices }) => ({ dismissedNotices: [...dismissedNotices, notice] }));
    },
    onLinkAction: useAlertLinks(),
    onMoreAlertsPress: () =>
      navigation.navigate(Screen.MESSAGES_AND_NOTICES, {
        ...inputs,
        name: content.notices,
        // The page lists the alerts that were counted here, wherever it was opened from.
        page: request.screen,
        screen: routeName,
        tabPriority: AlertType.NOTICES,
      }),
    styles,
    testId,
  };
}
