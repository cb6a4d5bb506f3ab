/*
 * Gathers what the landing screen shows and does. The doctor comes from the profile in the member
 * context, the coordinators from the service and subject to a feature flag. Each press handler
 * records an action before it navigates.
 */
import { useEffect } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl } from '@core/models';
import { resourceCache, useAsyncResourceWhen } from '@core/sdk';

import { useCareTeamContext } from '../../CareTeamContext';
import { CareTeamFeatures, Screen } from '../../contract';
import { CARE_TEAM_TAGS } from '../../tags';

const { ACTIONS, STATES } = CARE_TEAM_TAGS;

export function useCareTeamLanding() {
  const { careTeamService, content, features, metrics, navigation, navigationHandler, state, styles } =
    useCareTeamContext('careTeamLanding');
  const { primaryCareProvider } = state.memberContext.profile ?? {};
  // The method is handed over uncalled. The cleanup below gives `resourceCache` the same
  // reference, and the two must stay the same for it to clear this list.
  const [readCoordinators] = useAsyncResourceWhen(
    features.isEnabled(CareTeamFeatures.CARE_COORDINATOR),
    careTeamService.getCareTeamCoordinators,
  );
  // A read that yields nothing becomes an empty list, so the screen can take its length and map
  // it.
  const careTeamCoordinators = readCoordinators() ?? [];
  // An answer without its list counts as none, and may have come of an outage. So each visit asks anew.
  useEffect(() => () => resourceCache(careTeamService.getCareTeamCoordinators).clear(), [careTeamService]);
  useAnalyticsOnFocus({ tag: STATES.CARE_TEAM_LANDING });

  return {
    careTeamCoordinators,
    content,
    // An index outside the list does nothing. The record travels whole in the params, so the
    // detail screen can show it without a request for the person.
    onCareCoordinatorPress(index: number) {
      const careCoordinator = careTeamCoordinators[index];
      if (!careCoordinator) return;
      const { VIEW_CARE_COMANAGING_COORDINATOR_LINK, VIEW_CARE_COORDINATOR_LINK } = ACTIONS;
      metrics.trackAction(
        careCoordinator.isPrimary ? VIEW_CARE_COORDINATOR_LINK : VIEW_CARE_COMANAGING_COORDINATOR_LINK,
      );
      navigation.navigate(Screen.PROVIDER_DETAIL, { careCoordinator });
    },
    // Tests the raw record, while the value returned below also demands a name. A doctor without
    // one gets no card, and so no press.
    onPrimaryCareProviderPress() {
      if (!primaryCareProvider) return;
      metrics.trackAction(ACTIONS.VIEW_PRIMARY_CARE_PHYSICIAN_LINK);
      navigation.navigate(Screen.PROVIDER_DETAIL, { primaryCareProvider });
    },
    onSearchPress() {
      metrics.trackAction(ACTIONS.SEARCH_PCP_BUTTON);
      navigationHandler.linkTo({ action: AppUrl.PRIMARY_CARE_PROVIDER });
    },
    // The back end can send a record without a doctor in it.
    primaryCareProvider: primaryCareProvider?.name ? primaryCareProvider : undefined,
    styles,
  };
}
