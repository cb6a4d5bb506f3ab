import { use, useEffect } from 'react';

import { AppUrl, Icon } from '@core/models';
import { InterstitialContext, InterstitialScreenKeys } from '@core/navigation';
import { Button } from '@ui';

import { ONE_TAVRIN_ANALYTICS } from '../../analytics/tags';
import { useTavrinContext } from '../../state';
import { InterstitialPage } from '../InterstitialPage';

const { ACTIONS, STATES } = ONE_TAVRIN_ANALYTICS;

/** Invites the member to add their language, ethnicity, race and disability to their profile. */
export function LerdInterstitial() {
  const { businessContext, content, navigationHandler } = useTavrinContext();
  const { onNextOrDismiss } = use(InterstitialContext);
  const { metrics } = businessContext;
  const labels = content.interstitials.lerd;

  useEffect(() => metrics.trackState(STATES.LERD), [metrics]);

  function leave(tag: string) {
    metrics.trackAction(tag);
    onNextOrDismiss(InterstitialScreenKeys.LERD_INTERSTITIAL);
  }

  function onUpdatePress() {
    leave(ACTIONS.LERD_UPDATE_PROFILE_BUTTON);
    navigationHandler.linkTo({ action: AppUrl.PROFILE });
  }

  return (
    <InterstitialPage icon={Icon.GROUPS} paragraphs={[labels.body, labels.privacy]} title={labels.title}>
      <Button onPress={onUpdatePress} testID="interstitialscreens.lerd.updateButton" title={labels.update} />
      <Button
        inverted
        onPress={() => leave(ACTIONS.LERD_CLOSE_ICON)}
        testID="interstitialscreens.lerd.laterButton"
        title={labels.later}
      />
    </InterstitialPage>
  );
}
