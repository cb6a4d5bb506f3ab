/*
 * Turns a provider, the state of the search and the current screen into the texts and the cost
 * handler that a card draws. It first works out which cost screen fits the provider, then offers
 * the handler only if that screen is available. Pressing it gathers the costs already known and
 * navigates, adding the keys for a further cost request where the target takes them. The whole
 * context is passed on as well, so the card needs no second lookup for styles and content.
 */
import { formatAddress, formatLabel } from '@core/format';
import { ProviderFinder } from '@core/models';

import { useHasScreen } from '../../hooks/useHasScreen';
import { useIsSearchResultsScreen } from '../../hooks/useIsSearchResultsScreen';
import { useNetworkStatus } from '../../hooks/useNetworkStatus';
import { useSearchParams } from '../../hooks/useSearchParams';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { CPT_OFFICE_VISIT_COST_CODE } from '../../services/enums';
import type { Provider } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { getDisplayAddress } from '../../utils/displayAddress';
import { getMemberCost, getOfficeVisitCost } from '../../utils/providerCosts';
import { isProcedureProvider } from '../../utils/providerKinds';
import { getProviderNameWithTitles } from '../../utils/providerName';
import { memberCriteriaOf } from '../../utils/searchRequests';

const { BillingType, CareType, OfficeVisitCostProviderCategory } = ProviderFinder;

interface ProviderCardOptions {
  /** Of the search that found the provider. */
  procedureCode?: string;
  provider: Provider;
}

export function useProviderCard({ procedureCode, provider }: ProviderCardOptions) {
  const context = useProviderFinderContext('providerCard');
  const { content, metrics, navigation, state } = context;
  const isSearchResultsScreen = useIsSearchResultsScreen();
  const hasScreen = useHasScreen();
  const describeNetworkStatus = useNetworkStatus();
  const searchParams = useSearchParams();

  const { officeVisitCostResponse: officeVisitCost } = state;
  const serviceNames = officeVisitCost?.serviceNames;
  // An office visit counts as searched for when there is a cost response and it carries service
  // names; a response without them is not enough.
  const isOfficeVisit = officeVisitCost !== undefined && serviceNames !== undefined;
  const hasProcedureCost = isProcedureProvider(provider);
  // The detailed screen serves procedure providers and office visits. The remaining providers get
  // the simpler one, which receives nothing but the costs. The choice is made here, not on press,
  // because the availability check below needs it too.
  const target = hasProcedureCost || isOfficeVisit ? Screen.COST_INFORMATION : Screen.PROVIDER_COST_INFORMATION;

  // The display address feeds the card's text and distance, while the cost request takes its key
  // and state from provider.address. The address id is split off so that it does not reach
  // formatAddress, and state is renamed because the search state already has that name.
  const { addressId, distance, state: stateCode, ...address } = getDisplayAddress(provider);
  // The first review entry counts. A missing or empty list leaves both values undefined, and no
  // rating is shown.
  const { starRating, totalReviews } = provider.reviewRatings?.[0] ?? {};
  const memberCost = getMemberCost(provider, officeVisitCost);

  function onCostEstimatePress() {
    if (isSearchResultsScreen) {
      metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.SEARCH_RESULTS_PROVIDER_DETAILS_COST_ESTIMATE_LINK);
    }
    // Procedure providers bring costInfo, others eycCostInfo; the office visit cost is looked up
    // by provider id in either case.
    const costs = {
      ...(hasProcedureCost ? { costInfo: provider.costInfo } : { eycCostInfo: provider.eycCostInfo }),
      officeVisitCostInfo: getOfficeVisitCost(provider.id, officeVisitCost),
    };
    if (target === Screen.PROVIDER_COST_INFORMATION) {
      navigation.navigate(target, costs);
      return;
    }
    // The price key is sent when the provider's coverages include medical care, and pdtStrKey goes
    // before pdtKey. Without medical coverage, or without a network status, it stays undefined.
    navigation.navigate(target, {
      ...costs,
      ...(isOfficeVisit && { serviceNames }),
      addrKey: provider.address.addressId,
      billingType: BillingType.TCC,
      memberCriteria: memberCriteriaOf(searchParams),
      pcpIndicator: OfficeVisitCostProviderCategory.PCP,
      pdtStrKey: provider.networkStatus?.coverages?.includes(CareType.MEDICAL)
        ? (provider.pdtStrKey ?? provider.pdtKey)
        : undefined,
      procedureCode: procedureCode ?? CPT_OFFICE_VISIT_COST_CODE,
      providerKey: provider.id,
      stateCode: provider.address.state,
    });
  }

  // These fields follow the context's, so they would replace any of the same name there. Distance
  // is compared with undefined, so 0 still shows as 0.0, and 2.34 becomes 2.3. A rating needs both
  // stars and a review count: 4 stars from 12 reviews gives "4.0" and 12, while 0 reviews gives no
  // rating. The handler is undefined when its screen is not available, which makes the card draw
  // the cost as text.
  return {
    ...context,
    address: formatAddress({ ...address, state: stateCode }),
    cost: memberCost && formatLabel(content.cost, { cost: memberCost }),
    distance: distance === undefined ? undefined : formatLabel(content.distance, { distance: distance.toFixed(1) }),
    name: getProviderNameWithTitles(provider.providerName, provider.titles),
    networkStatus: describeNetworkStatus(provider),
    onCostEstimatePress: hasScreen(target) ? onCostEstimatePress : undefined,
    rating: starRating && totalReviews ? { stars: Number(starRating).toFixed(1), totalReviews } : undefined,
    specialty: provider.specialty?.taxonomies?.[0]?.name,
  };
}
