/*
 * Supplies the widget that leads a member to care, with the description that fits their features.
 * One flag decides between the virtual care hub and the care search, and the search is given the
 * member's first address when it is known.
 */
import { useApi } from '@core/hooks';
import { AppUrl } from '@core/models';

import { DASHBOARD_TAGS, DashboardFeatures } from '../../contract';
import { type DashboardContextValue, useDashboardContext } from '../../DashboardContext';

export const getAdvanceAccessUrl = (features: DashboardContextValue['features']) =>
  features.isEnabled(DashboardFeatures.BREVANT_HEALTH_PROGRAM_VIRTUAL_ACCESS_PLUS)
    ? AppUrl.VIRTUAL_CARE_HUB
    : AppUrl.FIND_CARE_SEARCH;

export function useAdvanceAccessWidget() {
  const { content, features, getIcon, metrics, navigationHandler, profileService, styles } =
    useDashboardContext('advanceAccessWidget');
  // The button does not wait for these: without them the search opens without a place.
  const { data: addresses } = useApi(profileService.getAddresses, []);
  const options = content.widgetDescription;

  function onReroRaroPress() {
    metrics.trackAction(DASHBOARD_TAGS.ACTIONS.ACTION_ITEMS.FIND_CARE_AT_LOWER_COST_BUTTON);
    const action = getAdvanceAccessUrl(features);
    // The addresses may be missing or the list empty; the empty object then leaves all four fields
    // undefined instead of throwing.
    const { latitude, longitude, state, zipCode } = addresses?.[0] ?? {};
    // Only the search takes a place, and only with a zip code. Without one the params are left out
    // whole, the filter included, even if coordinates are known.
    const isNearHome = action === AppUrl.FIND_CARE_SEARCH && zipCode;
    const params = { deeplinkFilters: ['PCP'], latitude, longitude, state, zipCode };
    navigationHandler.linkTo(isNearHome ? { action, params } : { action });
  }

  // The first option with any enabled feature wins, so the order of the options matters. The first
  // one also serves when none matches.
  const activeWidgetOption = options.find(({ feature }) => features.anyEnabled(feature)) ?? options[0];
  return { activeWidgetOption, content, getIcon, onReroRaroPress, styles };
}
