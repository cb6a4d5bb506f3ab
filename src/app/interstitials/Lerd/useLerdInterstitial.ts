/*
 * Supplies the texts and button handlers of the profile invitation and records its analytics: a
 * state when it opens and an action for either button. Both buttons go through leave, which tells
 * the interstitial flow that this step is over.
 */
import { use, useEffect } from 'react';

import { AppUrl } from '@core/models';
import { InterstitialContext, InterstitialScreenKeys } from '@core/navigation';

import { ONE_TAVRIN_ANALYTICS } from '../../analytics/tags';
import { useTavrinContext } from '../../state';

const { ACTIONS, STATES } = ONE_TAVRIN_ANALYTICS;

export function useLerdInterstitial() {
  const { businessContext, content, navigationHandler } = useTavrinContext();
  const { onNextOrDismiss } = use(InterstitialContext);
  const { metrics } = businessContext;

  useEffect(() => metrics.trackState(STATES.LERD), [metrics]);

  function leave(tag: string) {
    metrics.trackAction(tag);
    onNextOrDismiss(InterstitialScreenKeys.LERD_INTERSTITIAL);
  }

  return {
    content: content.interstitials.lerd,
    onLaterPress: () => leave(ACTIONS.LERD_CLOSE_ICON),
    onUpdatePress() {
      // Leaves the step first, so the flow has been told to move on before the profile link is
      // opened.
      leave(ACTIONS.LERD_UPDATE_PROFILE_BUTTON);
      navigationHandler.linkTo({ action: AppUrl.PROFILE });
    },
  };
}
