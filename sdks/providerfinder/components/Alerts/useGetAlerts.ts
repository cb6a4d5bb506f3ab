/*
 * Builds the request for alerts from the finder's state and the inputs of a page, and reads the
 * alerts for it. Callers also make keys of the request, for drawing anew and for remembering what
 * was dismissed, so a field added to it tells those apart as well.
 */
import { useRoute } from '@react-navigation/native';

import type { ProviderFinder } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { type AlertInputs, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { AlertsRequest } from '../../services/types';
import { getSelectedPlan } from '../../state';

const pages: Partial<Record<string, AlertsRequest['screen']>> = {
  [Screen.SEARCH_RESULTS]: 'results',
  [Screen.VELTRACE_PROVIDER_DETAIL]: 'details',
};

/** What the back end chooses alerts by: the member, the plan, the place and the page. */
export function useAlertsRequest({
  page,
  procedureCode,
  providerFlags = [],
  providerTypeCodes,
  screen,
  taxonomies,
}: AlertInputs): AlertsRequest {
  const { state } = useProviderFinderContext('alerts');
  const routeName = useRoute().name;
  const plan = getSelectedPlan(state);
  // The first coverage stands for the plan; without a plan or a coverage, the fields taken from it
  // are undefined.
  const coverage = plan?.coverages[0];
  const mbrUid = state.selectedMemberUid;
  // An explicit `page` wins over the given screen, and that over the current route. A route
  // outside the table counts as `landing`.
  const shownOn = page ?? pages[screen ?? routeName] ?? 'landing';

  // Provider flags are emptied off the details page, so a difference in them makes no new request
  // there.
  return {
    brand: plan?.brand,
    memberCriteria: {
      contractUid: plan?.contractUid,
      mbrContractIndex: plan?.members.find((member) => member.mbrUid === mbrUid)?.mbrContractIndex,
      mbrUid,
    },
    planCategory: coverage?.coverageTypes,
    prefix: coverage?.prefixes[0],
    procedureCode,
    providerFlags: shownOn === 'details' ? providerFlags : [],
    providerTypeCodes,
    screen: shownOn,
    searchStateCode: state.selectedLocation?.state,
    taxonomies,
    underwritingStateCode: plan?.underwritingState,
  };
}

/** Whoever uses it is drawn anew for another request, and stands in a boundary of its own. */
export function useGetAlerts(request: AlertsRequest): { alerts: ProviderFinder.AlertId[] } {
  const { providerFinderService } = useProviderFinderContext('alerts');
  const [readAlerts] = useAsyncResource(providerFinderService.getAlerts, request);
  // The reader is called while drawing, so whatever it throws reaches the nearest boundary above.
  return { alerts: readAlerts().pageAlerts };
}
