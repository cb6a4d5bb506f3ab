import { use, useEffect } from 'react';

import { handleLinkNavigation } from '@core/device';
import { InterstitialContext, InterstitialScreenKeys } from '@core/navigation';

import { ONE_TAVRIN_ANALYTICS } from '../../analytics/tags';
import { useTavrinContext } from '../../state';

const { ACTIONS, STATES } = ONE_TAVRIN_ANALYTICS;
const KEY = InterstitialScreenKeys.ORGAN_DONOR_REGISTRY_INTERSTITIAL;

export function useOrganDonorRegistry() {
  const { businessContext, content: appContent } = useTavrinContext();
  const { onNextOrDismiss, setCloseButtonAccessibilityLabel } = use(InterstitialContext);
  const { metrics } = businessContext;
  const content = appContent.organDonorRegistry;

  useEffect(() => metrics.trackState(STATES.REGISTRATION_ORGAN_DONATE_LIFE_REGISTRY), [metrics]);
  useEffect(
    () => setCloseButtonAccessibilityLabel(content.buttonSkip),
    [content.buttonSkip, setCloseButtonAccessibilityLabel],
  );

  return {
    content,
    onOrganDonorRegistryPress() {
      metrics.trackAction(ACTIONS.REGISTRATION_ACCOUNT_ORGAN_DONOR_YES_BUTTON);
      handleLinkNavigation(content.link);
      onNextOrDismiss(KEY);
    },
    onSkipButtonPress() {
      metrics.trackAction(ACTIONS.REGISTRATION_ACCOUNT_ORGAN_DONOR_SKIP_QUESTION);
      onNextOrDismiss(KEY);
    },
  };
}
