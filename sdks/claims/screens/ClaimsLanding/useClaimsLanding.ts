/*
 * Gathers what the claims landing needs: a reader for the claims, flags for its optional parts and
 * handlers that track a press before they navigate. It also reports the landing to analytics on
 * focus.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl, BACK_TO_PREVIOUS_PARAM, Business } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS, Screen } from '../../contract';
import { useCanSubmitClaims } from '../../hooks/useCanSubmitClaims';
import { getAvailableCardTypes } from '../EobLanding/eobCards';

export function useClaimsLanding() {
  const { claimsService, features, metrics, navigation, navigationHandler, state } = useClaimsContext();
  // The method is handed over as a bare function, so it must not count on being called on its
  // service. The reader is left for the cards to call.
  const [claimsReader] = useAsyncResource(claimsService.getClaimsSummary);
  useAnalyticsOnFocus({ tag: CLAIMS_TAGS.STATES.LANDING });

  return {
    canSubmitClaims: useCanSubmitClaims(),
    claimsReader,
    hasEobCenter: getAvailableCardTypes(features).length > 0,
    hasPlans: navigationHandler.canLinkTo(AppUrl.BENEFITS_LANDING),
    // Tolva members have no share of the cost, and so nothing to add up or to be paid back.
    hasShareOfCost: state.memberContext.business === Business.COMMERCIAL,
    onViewEOBsPress() {
      metrics.trackAction(CLAIMS_TAGS.ACTIONS.CLAIMS_HUB_GO_TO_THE_EOB_CENTER);
      navigation.navigate(Screen.EOB_LANDING);
    },
    onViewPlansPress() {
      metrics.trackAction(CLAIMS_TAGS.ACTIONS.LANDING.CLAIMS_HUB_VIEW_PLANS);
      // Plans lie outside the claims screens, so this goes through the app's link handler, with a
      // parameter that asks for the way back to this screen.
      navigationHandler.linkTo({ action: AppUrl.BENEFITS_LANDING, [BACK_TO_PREVIOUS_PARAM]: true });
    },
  };
}
