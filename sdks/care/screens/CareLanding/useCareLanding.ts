/*
 * Works out which cards the care center shows and what a tap on each does. Plan access comes from
 * useCareAccess, while the navigation handler tells whether a target can be opened. Every card is
 * built with an isShown mark, and the marked ones are returned in array order. A tap reports its
 * tag first and then navigates.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl, ProviderFinder } from '@core/models';

import { useCareContext } from '../../CareContext';
import { CareFeatures, Screen } from '../../contract';
import { COST_TOOL_FLAGS, useCareAccess } from '../../hooks/useCareAccess';
import { CareIllustration } from '../../illustrations';
import { CARE_TAGS } from '../../tags';

const { ACTIONS } = CARE_TAGS;

/** The cards of the care center that the member's plan includes, in order. */
export function useCareLanding() {
  const { content, features, metrics, navigation, navigationHandler } = useCareContext();
  const { careCards } = content.landing;
  const access = useCareAccess();
  useAnalyticsOnFocus({ tag: CARE_TAGS.STATES.CARE_CENTER });

  const offersCostTools = features.anyEnabled(COST_TOOL_FLAGS);
  const costTools = offersCostTools ? AppUrl.LOCAL_PROVIDER_COST_TOOLS : undefined;
  // The provider finder wins over the cost tools. With PROVIDER_FINDER and CASTLIGHT both on, the
  // target is FIND_CARE_SEARCH; with CASTLIGHT alone it is LOCAL_PROVIDER_COST_TOOLS; with neither
  // finder nor cost tool it stays undefined.
  const findCareUrl = features.isEnabled(CareFeatures.PROVIDER_FINDER) ? AppUrl.FIND_CARE_SEARCH : costTools;

  // Returns a handler rather than running one, so nothing is tracked while the cards are being
  // built, only when one is pressed.
  const track = (tag: string, go: () => void) => () => {
    metrics.trackAction(tag);
    go();
  };

  // The order here is the order on screen. Each illustration must stay unique among the cards,
  // because CareLanding uses it as the list key.
  const cards = [
    {
      ...careCards.providerFinder,
      illustration: CareIllustration.FIND_CARE,
      // Members who have nothing but virtual primary care see the card without a search of their own.
      isShown: access.reroRaro && (!findCareUrl || navigationHandler.canLinkTo(findCareUrl)),
      onPress: track(
        access.virtualPrimaryCare ? ACTIONS.FIND_CARE_AND_COST_LINK : ACTIONS.FIND_CARE_FIND_PROVIDER,
        () => findCareUrl && navigationHandler.linkTo({ action: findCareUrl }),
      ),
      testID: 'care.careLanding.reroRaroCard',
    },
    {
      ...careCards.virtualCare,
      illustration: CareIllustration.VIRTUAL_CARE,
      isShown: access.virtualPrimaryCare || access.virtualVisit || access.headwayVirtualCare,
      onPress: track(ACTIONS.VIRTUAL_CARE_TILE, () => navigation.navigate(Screen.VIRTUAL_CARE_HUB)),
      testID: 'care.careLanding.virtualCareCard',
    },
    {
      ...careCards.urgentCare,
      illustration: CareIllustration.URGENT_CARE,
      isShown: access.urgentCare && navigationHandler.canLinkTo(AppUrl.FIND_CARE_SEARCH),
      onPress: track(ACTIONS.URGENT_CARE_LINK, () =>
        navigationHandler.linkTo({
          action: AppUrl.FIND_CARE_SEARCH,
          params: { providerTypeCode: ProviderFinder.ProviderTypeCode.URGENT_CARE, query: careCards.urgentCare.title },
        }),
      ),
      testID: 'care.careLanding.urgentCareCard',
    },
    {
      ...careCards.careTeam,
      illustration: CareIllustration.CARE_TEAM,
      isShown: access.careTeam && navigationHandler.canLinkTo(AppUrl.CARE_TEAM),
      onPress: track(ACTIONS.CARE_TEAM_LINK, () => navigationHandler.linkTo({ action: AppUrl.CARE_TEAM })),
      testID: 'care.careLanding.careTeamCard',
    },
  ];
  return cards.filter(({ isShown }) => isShown);
}
